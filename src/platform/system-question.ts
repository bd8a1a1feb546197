/** The device's own yes-or-no dialog. It blocks the page until the player answers. */
export const askSystemQuestion = (question: string): boolean => confirm(question);
