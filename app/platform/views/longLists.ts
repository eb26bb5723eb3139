/** Phones draw further rows of a list in time by themselves. */
export function drawRowsInTime() {}
