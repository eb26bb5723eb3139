export function switchNativeServer(_address: string) {}
