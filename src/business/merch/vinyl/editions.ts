/*
 * Finds records among the store's merch and links them to their albums. Lookups read the current
 * state and compare ids through one shared helper.
 */
import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import type { MerchItem, VinylEditionData } from '../../../core/record/merch';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { unitsSold } from '../figures';

/** A record of an album, as the store sells it. */
export type Edition = MerchItem & { vinylData: VinylEditionData };

/**
 * A bundle is turned away even if it carries vinyl data. The check also narrows the type, so
 * callers can read the vinyl data without testing for it.
 */
export const isEdition = (item: MerchItem): item is Edition => item.vinylData !== undefined && !item.isBundle;

/** The newest first. */
export const editionsOf = ({ id }: Pick<Project, 'id'>): Edition[] =>
  state.merch.filter(isEdition).filter(({ vinylData }) => sameId(vinylData.projectId, id));

/**
 * The id of other merch or of a bundle finds nothing.
 */
export const editionWith = (id: MerchItem['id']): Edition | undefined =>
  state.merch.filter(isEdition).find((item) => sameId(item.id, id));

export const albumOf = ({ vinylData }: Edition): Project | undefined =>
  state.projects.find(({ id }) => sameId(id, vinylData.projectId));

/** Copies sold. Older records didn't count them. */
export const copiesSold = (item: Edition): number => count(item.vinylData.totalUnits) || unitsSold(item);
