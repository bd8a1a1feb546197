import { state } from '../../../core/state';
import { chartRowKey } from '../../../world/charts/standing';
import { artistName, fileStory } from './file-story';
import { LABEL_HIT, LABEL_NUMBER_ONE } from './label-stories.data';

/** The worst place on the Hot 100 that counts as a hit. */
const HIT = 40;

/** Reports the hits of artists whom the player has signed: each once, and once more when it reaches number 1. */
export function reportLabelHits(): void {
  const { ownedLabel, chartHistory, _careerNewsFlags: flags } = state;
  if (!ownedLabel) return;
  for (const row of chartHistory.hot100.at(-1) ?? []) {
    const { labelRelId, rank, title, artist } = row;
    if (labelRelId === undefined || !rank || rank > HIT) continue;
    const key = chartRowKey(row);
    const isFirst = rank === 1;
    const flag = `${key}:${isFirst ? 'first' : 'hit'}`;
    if (flags[flag]) continue;
    flags[flag] = true;
    // A song that opens at number 1 is no news later, when it has fallen.
    if (isFirst) flags[`${key}:hit`] = true;
    fileStory({
      kind: isFirst ? 'label number one' : 'label hit',
      wordings: isFirst ? LABEL_NUMBER_ONE : LABEL_HIT,
      words: { label: ownedLabel.name, player: artistName(), artist, title, rank },
      source: 'Hot 100',
      isPlayer: true,
      artist,
      coverArt: row.coverArt || row.cover,
      facts: { title, rank, weeklyStreams: row.weeklyStreams, totalStreams: row.streams },
    });
  }
}
