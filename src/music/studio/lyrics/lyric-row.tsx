/*
 * Shows a row that leads to the lyric page, with the first line written or an invitation to write.
 */
import { open } from '../../../core/page';
import { SheetRow } from '../../../ui/sheet-row';

/** Opens the page for lyrics. Shows the first words. */
export function LyricRow({ lyrics }: { lyrics: string }) {
  // Trimmed first, so blank lines at the top aren't shown as the first line. Blanks alone give an
  // empty string and so the invitation.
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
