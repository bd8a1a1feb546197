import { canPay } from '../../../common/price';
import { formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import type { Invitation } from '../../../shell/features';
import { newDraft } from './draft';
import { isEdition } from './editions';
import { plan, pressingPrice } from './press';

/** People have got to know the album. */
const SETTLED = 4;
const WORTHWHILE = 250;

/** The newest album that has no record yet, if enough people would buy one. */
export function albumToPress(): Project | undefined {
  const pressed = new Set(state.merch.filter(isEdition).map(({ vinylData }) => String(vinylData.projectId)));
  const album = state.projects.find(
    (each) =>
      isReleased(each) &&
      !each.parentId &&
      state.week - releaseWeekOf(each) >= SETTLED &&
      !pressed.has(String(each.id)),
  );
  if (!album) return undefined;
  const made = newDraft(album);
  const { copies } = plan(made, album);
  return made.entries.length > 0 && copies >= WORTHWHILE && canPay(pressingPrice(made, copies))
    ? album
    : undefined;
}

export function worthPressing(): Invitation | undefined {
  const album = albumToPress();
  if (!album) return undefined;
  const made = newDraft(album);
  const { copies, price } = plan(made, album);
  const { cash } = pressingPrice(made, copies);
  return {
    call: 'Press vinyl',
    advice: {
      name: 'Press your album on vinyl',
      why: sentence`Fans would buy ${formatNumber(copies)} records of “${album.title}” at $${price}. They cost $${formatNumber(cash)}.`,
      go: () => open('pressVinylForProject', { id: album.id }),
    },
  };
}
