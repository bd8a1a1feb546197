/*
 * Brings the saved label into the shape that the other rules expect, changing `state.ownedLabel`
 * in place. `lblEnsure` first fills gaps and clamps ranges, then mends releases and artists. These
 * steps mostly fill only what is absent, so they can run on each call. `repairOnce` overwrites
 * values, so the schema number keeps it to a single run.
 */
import { orZero, within } from '../../core/numbers';
import { filler } from '../../core/record/fill';
import {
  type LabelAutomation,
  type OwnedLabel,
  ownLabelDefaults,
  type RosterArtist,
} from '../../core/record/own-label';
import { state } from '../../core/state';
import { isRecord } from '../../platform/store/json';
import { lblEnsureContract } from './contracts';
import { STANDARD_SPLIT } from './money';
import { lblWorkNeeded } from './projects';
import { chartSyncs } from './releases';
import { workingHabits } from './scouting';
import { _lblMakeStaff, emptySlot, slotOf } from './staff';
import { type DeptKey, LBL_DEPTS, LBL_UPGRADES } from './tables.data';
import { lblTheme } from './theme';
import { _lblBio, _lblTracks } from './titles';

/**
 * Raising this sends every label through `repairOnce` again, which also resets the artists' rest
 * and turns three delegation switches back on.
 */
const SCHEMA = 4;
const complete = filler(ownLabelDefaults(), ['bank']);

/** The player's label with everything that its rules rely on, or null. Labels of older careers are repaired. */
export function lblEnsure(): OwnedLabel | null {
  const label = state.ownedLabel;
  if (!label) return null;
  complete(label as never);
  for (const { key } of LBL_DEPTS) {
    const slot = label.depts[key];
    // A broken slot is replaced as a whole. One that only lacks its list of candidates keeps
    // whoever is hired.
    if (!isRecord(slot)) label.depts[key] = emptySlot();
    else if (!Array.isArray(slot.candidates)) slot.candidates = [];
  }
  for (const { key } of LBL_UPGRADES) label.upgrades[key] = within(0, orZero(label.upgrades[key]), 10);
  label.reputation = within(0, label.reputation, 100);
  label.heat = within(0, label.heat, 100);
  // Needs the department slots that the loop above has mended.
  moveInOldStaff(label);
  label.colorHex = lblTheme(label).accent;
  repairReleases(label);
  for (const artist of label.roster) repairArtist(label, artist);
  if (label.schema !== SCHEMA) repairOnce(label);
  return label;
}

function repairReleases({ releases, roster }: OwnedLabel): void {
  for (const release of releases) {
    release.debutStreams = orZero(release.debutStreams);
    release.totalStreams ??= release.debutStreams;
    // A split already on the release stays. Otherwise the artist's current one is used, or the
    // standard one if they have left the roster.
    release.artistSplit ??= roster.find(({ name }) => name === release.artistName)?.split || STANDARD_SPLIT;
    if (release.trackList.length === 0) {
      release.trackList = _lblTracks(release.title, release.tracks, release.debutStreams || 10_000);
    }
  }
}

function repairArtist({ releases }: OwnedLabel, artist: RosterArtist): void {
  artist.weeklyStreams = orZero(artist.weeklyStreams);
  artist.releaseCount ??= 0;
  artist.idleWeeks ??= 0;
  artist.signedWeek ??= state.week;
  artist.monthlyStreams ??= Math.floor(artist.weeklyStreams * 4.3);
  artist.monthly ??= Math.floor(artist.weeklyStreams * 4.2);
  artist.totalStreams ??= artist.weeklyStreams * 4;
  // Streams that no release accounts for. With 50,000 a week and releases at 30,000 and 15,000,
  // 5,000 remain. If the releases add up to more than the artist has, it is 0.
  artist.legacyStreams ??= Math.max(
    0,
    releases.reduce(
      (rest, release) => rest - (release.artistName === artist.name ? release.weeklyStreams : 0),
      artist.weeklyStreams,
    ),
  );
  lblEnsureContract(artist);
  artist.bio ||= _lblBio(artist);
  if (artist.workEthic === undefined || artist.perfectionism === undefined) {
    // The artist's own fields are spread last, so a habit that is already set wins over the new
    // one.
    Object.assign(artist, { ...workingHabits(), ...artist });
  }
}

/** Fields of projects that were counted down instead of worked on. */
interface OldCountdown {
  weeksLeft?: number;
  totalWeeks?: number;
}

/** A new label comes through here, too. */
function repairOnce(label: OwnedLabel): void {
  label.schema = SCHEMA;
  label.projects = label.projects.filter(({ artistName }) => artistName);
  for (const project of label.projects) {
    const old = project as OldCountdown;
    const need = lblWorkNeeded(project);
    // With 3 of 4 weeks left, a quarter of the work counts as done. Without a usable countdown it
    // is 35%, which also avoids dividing by a total of 0.
    project.progress ??=
      old.totalWeeks && old.weeksLeft !== undefined
        ? need * Math.max(0, 1 - old.weeksLeft / old.totalWeeks)
        : need * 0.35;
    project.work = need;
    delete old.weeksLeft;
    delete old.totalWeeks;
  }
  for (const release of label.releases) {
    // A debut at least as high as the current week is believed. Otherwise 10,000 a week gives a
    // debut of 16,000, and 500 a week gives the minimum of 1,200.
    if (release.debutStreams && release.debutStreams >= release.weeklyStreams) continue;
    release.debutStreams = Math.max(1_200, Math.floor((release.weeklyStreams || 1_200) * 1.6));
  }
  chartSyncs(label.releases, label);
  for (const artist of label.roster) {
    artist.idleWeeks = 0;
    // Staff count an artist's rest from this week, and it lasts at least one week, so they don't
    // book the whole roster at once.
    artist.lastReleaseWeek = state.week;
  }
  // Switches these three on whatever they were before. The others keep their values.
  Object.assign<LabelAutomation, Partial<LabelAutomation>>(label.automation, {
    master: true,
    autoRelease: true,
    autoApprove: true,
  });
}

/** Older labels had levels instead of people. */
const OLD_ROLES: Readonly<Record<string, DeptKey>> = {
  scout: 'anr',
  marketing: 'promo',
  plugger: 'dist',
  manager: 'ops',
  producer: 'creative',
  legal: 'legal',
};

/**
 * An old entry is either a bare level or a record with one. Level 2 makes a person with 54 and 10.
 * Somebody already hired in that department stays.
 */
function moveInOldStaff(label: OwnedLabel & { staff?: unknown }): void {
  const { staff } = label;
  if (isRecord(staff)) {
    for (const [role, key] of Object.entries(OLD_ROLES)) {
      const old = staff[role];
      const level = orZero(isRecord(old) ? old.level : old);
      const slot = slotOf(label, key);
      if (level > 0) slot.hired ??= _lblMakeStaff(key, 30 + 12 * level, 4 + 3 * level);
    }
  }
  // If the old levels stayed, the next call would fill a department again after its head was
  // fired.
  delete label.staff;
  label.migratedStaff = true;
}
