import { open } from '../../../core/page';
import { SheetRow } from '../../../ui/sheet-row';

/** The way to the pad, with the first words on it. */
export function LyricRow({ lyrics }: { lyrics: string }) {
  const [first] = lyrics.trim().split('\n', 1);
  const write = () => open('lyric-pad');
  if (!first)
    return <SheetRow icon="feather" label="Lyrics" value="Write a Few Lines" tone="action" onClick={write} />;
  return (
    <SheetRow
      icon="feather"
      label="Lyrics"
      value={
        <span dir="auto" class="block truncate">
          {first}
        </span>
      }
      chevron
      onClick={write}
    />
  );
}
