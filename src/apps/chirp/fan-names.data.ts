import { names } from '../../data/names';

/** Fan accounts are named after one of these, with a number behind. */
export const FAN_NAMES = names`
  Alex, Emma, James, Olivia, Daniel, Sophie, Marcus, Chloe, Ryan, Hannah, Tyler, Grace, Ethan, Lily, Jordan,
  Megan, Lucas, Zoe, Noah, Maya, Kevin, Ella, Adam, Nina`;
