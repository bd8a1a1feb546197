/** Whether a work has what the player typed in one of its texts, in capitals or not. Everything has nothing. */
export function searchedBy(query: string): (...texts: (string | undefined)[]) => boolean {
  const wanted = query.trim().toLocaleLowerCase();
  if (!wanted) return () => true;
  return (...texts) => texts.some((text) => text?.toLocaleLowerCase().includes(wanted));
}
