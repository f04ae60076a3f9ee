/** Other systems let every app use the network. */
export function askForNetwork(_host: string): void {}
