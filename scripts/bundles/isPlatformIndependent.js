/** Whether a module is compiled to the same on Android and iOS: nearly all are. */
exports.isPlatformIndependent = (source) => !/\bPlatform\b|EXPO_OS/.test(source)
