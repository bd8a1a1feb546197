import type { ChartEntry, LabelEntry } from '../../core/record/chart';

/**
 * Which release or artist a row stands for, in every week. Releases of the player's label carry no id of their own:
 * they are known by the label's release, or by their album and title.
 */
export function chartRowKey(row: ChartEntry & LabelEntry & { title?: string }): string {
  return String(row.id ?? `label ${row.labelRelId ?? `${row.labelAlbumId} ${row.title}`}`);
}
