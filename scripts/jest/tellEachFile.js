const path = require('path')

/** Tells the script that runs all the tests of each file as soon as it is done. */
module.exports = class {
  onTestResult({ path: file }, { failureMessage: message }, sums) {
    process.send?.({
      done: sums.numPassedTestSuites + sums.numFailedTestSuites,
      files: sums.numTotalTestSuites,
      failed: message && { file: path.relative(process.cwd(), file), message },
    })
  }
}
