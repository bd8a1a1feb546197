/** The emoji at the beginning of a row. */
export const Sign = ({ children }: { children: string }) => (
  <span aria-hidden="true" class="block text-center text-[22px]">
    {children}
  </span>
);
