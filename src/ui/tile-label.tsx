/** The name of a figure, in capitals. It may take two lines; its longest word is never broken. */
export function TileLabel({ children }: { children: string }) {
  const longest = Math.max(...children.split(' ').map((word) => word.length));
  return (
    <span class="fit shrink-0">
      <span class="label block" style={{ '--ems': longest * 0.76 }}>
        {children}
      </span>
    </span>
  );
}
