/*
 * Maps names to functions that bring up a screen by setting up what it needs and then opening it.
 * They act on the shared state of the game and change it, so they suit a career that isn't kept.
 * Some are asynchronous and have to be awaited before the screen is there.
 */
import { visit } from '../../src/apps/soundify/way';
import { showLauncher } from '../../src/boot/launcher/launcher';
import { openSlotMenu } from '../../src/boot/launcher/sheets';
import { switchCreateStep } from '../../src/boot/new-career/draft';
import { open } from '../../src/core/page';
import { mirrorMeta, slotRegistry } from '../../src/core/saving/slot-registry';
import { appState } from '../../src/core/slots/app-state';
import { state } from '../../src/core/state';
import { cropPhotos } from '../../src/imaging/crop/cropping';
import { farewell, triggerDeathSequence } from '../../src/life/death/death';
import { lifeSoFar } from '../../src/life/death/past-life';
import { triggerPoliceEncounter } from '../../src/life/jail/raid';
import { openApp } from '../../src/shell/phone/open-app';
import { mogulPlanCommand } from '../../src/tools/command-center/command';
import { awardNight } from './award-night';

/** Screens before or above the game, which can't be opened by a name. */
export const BESIDE = {
  'new artist': () => create(1),
  'new origins': () => create(2),
  'new destiny': () => create(3),
  launcher() {
    mirrorMeta(severalCareers());
    showLauncher();
  },
  'menu of a career'() {
    showLauncher();
    openSlotMenu(1);
  },
  async 'photo to cut'() {
    const photo = await (await fetch('assets/charts/charts(5).jpg')).blob();
    // Not awaited, so this function is done while the photo is still being cut.
    void cropPhotos([new File([photo], 'photo.jpg', { type: photo.type })], { shape: '4:5' });
  },
  'award night'() {
    // The second argument makes no difference on this page, as a winner is only marked for
    // "result".
    awardNight('intro', false);
  },
  'award won'() {
    // With true the player's own nomination in the first category wins, with false the last
    // nominee who isn't the player.
    awardNight('result', true);
  },
  'award lost'() {
    awardNight('result', false);
  },
  'police raid'() {
    // The figures fit together: 8 − 3 = 5 weeks worked at 32,000 make the 160,000 earned.
    const job = { name: 'Underground Getaway Driver', wage: 32_000, isIllegal: true, risk: 30 };
    triggerPoliceEncounter({ ...job, id: 'raided', weeksLeft: 3, totalWeeks: 8, earned: 160_000 });
  },
  'end of a life': triggerDeathSequence,
  'what the world says of a death'() {
    // The sequence has to be under way before it is moved on to a later page.
    triggerDeathSequence();
    farewell.set('reaction');
  },
  'summary of a life'() {
    triggerDeathSequence();
    farewell.set('recap');
  },
  'past lives'() {
    buryThree();
    open('past-lives');
  },
  'a past life'() {
    buryThree();
    // Place 0 is the life made from the running career.
    open('past-life', { place: 0 });
  },
  'order in plain words'() {
    mogulPlanCommand('Make 12 hip-hop songs, quality 75 to 95, promote them, album from the best 10 songs');
    open('openCommandCenter');
  },
  async 'song that left Soundify'() {
    // Awaited, so that Soundify is open before it is sent to the song. A career without a delisted
    // song makes the next line throw.
    await openApp('Soundify');
    visit('song', { id: state.songs.find(({ status }) => status === 'delisted')!.id });
  },
};

/** The running career and two others that are over. */
function buryThree(): void {
  // The running life fills whatever the others leave out, such as the total streams of the second
  // one.
  const life = lifeSoFar();
  const others = [
    { name: 'Kofi', genre: 'Afrobeat', fans: 1_200, netWorth: -3_000, totalStreams: 80_000, songsCount: 4 },
    { name: 'Mira Solen-Vandenbroucke', genre: 'R&B', fans: 812_000_000, netWorth: 2_436_000_000 },
  ];
  // The empty object stands for the running life itself. The list is replaced, not extended, so
  // there are three however often this runs, with the marks 0, 1 and 2.
  appState.graveyard = [{}, ...others].map((other, place) => ({ ...life, ...other, mark: `${place}` }));
}

function create(step: number): void {
  switchCreateStep(step);
  open('create');
}

/** Several careers: the running one, and others that the player has left. */
function severalCareers() {
  const rows = slotRegistry();
  // Slot numbers as keys are listed in ascending order, so this is the row of the lowest slot.
  const [running] = Object.values(rows);
  const others = [
    { slot: 2, name: 'Mira Solen-Vandenbroucke', genre: 'R&B', fans: 812_000_000, cash: 2_436_000_000 },
    { slot: 3, name: 'Kofi', genre: 'Afrobeat', fans: 1_200, cash: 85 },
  ].map((row) => [row.slot, { ...running, ...row, avatar: `assets/artists/artist(${row.slot}).jpg` }]);
  // Slots 2 and 3 replace rows with the same number. The result is a new object, and the
  // registry's own rows stay as they were.
  return { ...rows, ...Object.fromEntries(others) };
}
