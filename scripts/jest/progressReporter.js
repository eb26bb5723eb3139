const path = require('path')

/** A jest reporter that sends the result of each test file to runSteps.mjs as soon as it is done. */
module.exports = class {
  onTestResult({ path: file }, { failureMessage: message }, sums) {
    process.send?.({
      done: sums.numPassedTestSuites + sums.numFailedTestSuites,
      files: sums.numTotalTestSuites,
      failed: message && { file: path.relative(process.cwd(), file), message },
    })
  }
}
