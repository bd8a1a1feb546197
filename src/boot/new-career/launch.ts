/*
 * Turns the finished draft into the running career. finishCreation first checks everything that
 * can be refused, then clears the slot, replaces the state and runs the steps of the first week.
 * welcomePlayer follows after the introduction and saves the career.
 */
import { refuseOfficialName } from '../../common/accounts';
import { sendMail } from '../../common/mail';
import { isBlank, typedOr } from '../../core/blank';
import { gameDay } from '../../core/calendar';
import { saveGame, showToast, updateUI } from '../../core/page';
import { NO_CAREER } from '../../core/record/identity';
import { Refusal } from '../../core/refusal';
import { lastStored } from '../../core/saving/changes';
import { clearSlotAtLast } from '../../core/saving/remove-career';
import { session } from '../../core/saving/session';
import { currentSlot } from '../../core/slots/app-state';
import { replaceState, state } from '../../core/state';
import { steps } from '../../core/steps';
import { type ArtistDraft, draft } from './draft';
import { plannedDeath, startingCareer, startingFigures } from './starting-career';

/** Runs when a new career begins, to create the world around it. */
export const onFirstWeek = steps('first week');

const LONGEST_BIRTH_NAME = 80;

/**
 * A name of spaces counts as missing. The official names are compared with the trimmed name, since
 * that is the one the career gets.
 */
function checkNames({ name, fanbaseName }: typeof draft.value): void {
  if (isBlank(name)) throw new Refusal('Missing Info', 'Enter Artist Name!');
  refuseOfficialName(name.trim(), 'Missing Info');
  if (isBlank(fanbaseName)) throw new Refusal('Missing Info', 'Name your Fanbase!');
}

/** Creates the career from the player's choices, with its first week. If it refuses, nothing has changed. */
export function finishCreation(): void {
  const artist = draft.value;
  const name = artist.name.trim();
  const fanbaseName = artist.fanbaseName.trim();
  checkNames(artist);
  // Throws for an unusable exact date, so it has to stay above the clearing of the slot.
  const deathDate = plannedDeath(artist);

  const slot = currentSlot();
  clearSlotAtLast(slot);

  // An Influencer on easy gets 5100 cash, 250 buzz and 2000 fans. The production figure fills two
  // skills, production and producing.
  const { cash, buzz, fans, vocals, writing, production } = startingFigures(artist.origin, artist.difficulty);
  const fresh = startingCareer(slot);
  replaceState({
    ...fresh,
    // Keeps the notices shown during the creation.
    alerts: state.name === NO_CAREER ? state.alerts : [],
    ...identityOf(artist),
    name,
    fanbaseName,
    deathDate,
    date: gameDay(artist.year),
    cash,
    buzz,
    fans,
    skills: { ...fresh.skills, vocals, writing, production, producing: production },
    respect: 0,
    creditScore: 500,
  });
  // Everything is in memory already, so nothing has to be loaded.
  Object.assign(session, { isReady: true, hasImages: true, hasChartWorld: true });
  // Needs the new state, so it comes after replaceState, as do the steps of the first week.
  lastStored.week = state.week;
  onFirstWeek.run();
}

/**
 * Picks what the career takes over from the draft unchanged, apart from the birth name, which is
 * cut to 80 characters. The names that need trimming are set by the caller.
 */
function identityOf({ sex, avatar, birthName, genre, country, difficulty, startingAge }: ArtistDraft) {
  return {
    sex,
    avatar,
    birthName: typedOr(birthName).slice(0, LONGEST_BIRTH_NAME),
    genre,
    country,
    difficulty,
    startingAge,
  };
}

/** Runs after the introduction. */
export function welcomePlayer(): void {
  // The toast can still read origin and year from the draft, because the launch doesn't reset it.
  session.isRendered = true;
  saveGame();
  updateUI();
  showToast('Career Launched', `Starting as ${draft.value.origin} in ${draft.value.year}`, 'info');
}

export function sendWelcomeMail(): void {
  sendMail('info', {
    sender: 'Manager',
    subject: 'Welcome to the Industry',
    body: 'Welcome to the Corvanta Simulator!\n\nCheck this inbox weekly for updates, payouts, and opportunities.',
  });
}
