/** All texts of the interface, by the file that says them first. */
export function interfaceTexts(): Map<string, string>;
