/*
 * Gives the tests things that a player could do with magazine covers. Each idea picks its target
 * at random and returns a `tap` that carries it out later.
 */
import { anyAlbum, type Ideas } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { pick } from '../../core/chance';
import { state } from '../../core/state';
import { changeDraft, draftFor, TONES } from './draft';
import { featureIssue, repostIssue } from './issues';
import { PUBLICATIONS } from './publications.data';
import { COVER_SHOOT, publishIssue } from './publish-issue';

export const choices: Ideas = {
  'publish a cover': () => {
    const { id, name } = pick(PUBLICATIONS);
    // The draft is prepared here, before the tap, because `publishIssue` is not told which cover
    // to publish. Moving to another magazine also resets the colour.
    draftFor(id);
    changeDraft({ tone: pick(TONES), projectId: anyAlbum()?.id ?? null });
    const tap = () => publishIssue(async () => picture());
    return { on: name, price: COVER_SHOOT, isOnce: true, tap };
  },
  'show an old cover again': () => {
    // Before the first cover there is nothing to pick, and the idea then returns no action.
    const issue = pick(state.magazineIssues);
    return issue && { on: issue.publication, tap: () => repostIssue(issue.id) };
  },
  'feature a cover': () => {
    const issue = pick(state.magazineIssues);
    return issue && { on: issue.publication, tap: () => featureIssue(issue.id) };
  },
};
