import { isBlank } from '../../../core/blank';
import { sameId } from '../../../core/ids';
import { inWork } from '../../../core/in-work';
import { updateUI } from '../../../core/page';
import { isPending, type TourStop } from '../../../core/record/tour-stop';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { FEWEST_SONGS } from '../draft/checks';
import { changePlan } from '../draft/draft';
import { songsOfSet } from '../setlist';
import './record';

/** What the setlist is for: the plan, the running tour, one of its shows, or just the player's library. */
export type SetTarget = { for: 'draft' | 'active' | 'library' } | { for: 'show'; id: string };

export interface SetInWork {
  target: SetTarget;
  /** The tour for which it was opened. */
  tourId?: string;
  name: string;
  ids: readonly number[];
}

/** The setlist that the player is editing. */
export const setInWork = inWork<SetInWork>();

export const LONGEST_NAME = 60;

/** Begins with the setlist of a tour, a show or the plan. */
export function beginSet(target: SetTarget): boolean {
  const { tour } = state;
  const wanted = target.for === 'active' && !tour.active ? ({ for: 'library' } as const) : target;
  const holder = holderOf(wanted);
  if (!holder && wanted.for !== 'library') return false;
  const main = wanted.for === 'show' ? tour : holder;
  const ids = holder?.setlistOrder ?? main?.setlistOrder ?? [];
  const name = holder?.setlistName || main?.setlistName || inLanguage('Main Set');
  setInWork.set({ target: wanted, tourId: tour.id, name, ids });
  return true;
}

/** The tour or the plan that the setlist was made for is gone. */
const isTourOver = ({ target, tourId }: SetInWork): boolean =>
  target.for === 'draft' ? !state.tourDraft : target.for !== 'library' && state.tour.id !== tourId;

function isShowOver(target: SetTarget): boolean {
  if (target.for !== 'show') return false;
  const show = showWith(target.id);
  return !show || !isPending(show);
}

const showWith = (id: string): TourStop | undefined =>
  state.tour.active ? state.tour.schedule.find((stop) => stop.id === id) : undefined;

function holderOf(
  target: SetTarget,
): { setlistName?: string; setlistOrder?: readonly number[] } | null | undefined {
  if (target.for === 'show') return showWith(target.id);
  if (target.for === 'active') return state.tour.active ? state.tour : null;
  return target.for === 'draft' ? state.tourDraft : null;
}

export const changeSet = (change: Partial<Pick<SetInWork, 'name' | 'ids'>>): void => setInWork.change(change);

/** Adds a song at the end, or removes it. */
export function toggleInSet(id: number): void {
  const ids = setInWork.value?.ids ?? [];
  const others = ids.filter((each) => !sameId(each, id));
  changeSet({ ids: others.length < ids.length ? others : [...ids, id] });
}

/** Moves a song down by this many places, or up if negative. */
export function moveInSet(id: number, by: number): void {
  const ids = setInWork.value?.ids ?? [];
  const others = ids.filter((each) => !sameId(each, id));
  const place = Math.min(others.length, Math.max(0, ids.findIndex((each) => sameId(each, id)) + by));
  changeSet({ ids: others.toSpliced(place, 0, id) });
}

function checkSet({ name, ids }: SetInWork): void {
  if (isBlank(name) || songsOfSet(ids).length < FEWEST_SONGS) {
    const message = 'Name your set and choose at least five released tracks.';
    throw new Refusal('Check setlist', message).at(isBlank(name) ? 'setlist-name' : undefined);
  }
}

/** Saves the setlist under its name, and uses it where it was opened. */
export function saveSet(): void {
  const set = setInWork.value;
  if (!set) return;
  if (isTourOver(set)) {
    setInWork.set(null);
    return;
  }
  checkSet(set);
  const { target } = set;
  const setlistName = set.name.trim();
  const setlistOrder = songsOfSet(set.ids).map(({ id }) => id);
  const show = target.for === 'show' ? showWith(target.id) : undefined;
  if (isShowOver(target)) throw new Refusal('Show locked', 'Completed shows cannot change.');
  const entry = { name: setlistName, ids: [...setlistOrder] };
  const place = state.tourSetlists.findIndex(({ name }) => name === setlistName);
  state.tourSetlists = state.tourSetlists.toSpliced(place < 0 ? state.tourSetlists.length : place, 1, entry);
  if (target.for === 'draft') changePlan({ setlistName, setlistOrder });
  else if (show) Object.assign(show, { setlistName, setlistOrder });
  else if (target.for === 'active') Object.assign(state.tour, { setlistName, setlistOrder });
  setInWork.set(null);
  updateUI();
}

/** Changes only the songs of the coming shows. The setlist keeps its name, and the saved ones stay as they are. */
export function saveUpcomingSet(): void {
  const set = setInWork.value;
  if (set && !isTourOver(set)) {
    const songs = songsOfSet(set.ids);
    if (songs.length < FEWEST_SONGS) {
      throw new Refusal('Setlist too short', 'Keep at least five released songs.');
    }
    state.tour.setlistOrder = songs.map(({ id }) => id);
    updateUI();
  }
  setInWork.set(null);
}
