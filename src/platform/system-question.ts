/** The device's own yes-or-no question, which stops the page until it is answered. */
export const askSystemQuestion = (question: string): boolean => confirm(question);
