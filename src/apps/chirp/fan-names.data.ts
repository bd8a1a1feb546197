import { names } from '../../data/names';

/** The names of fan accounts. Each account adds a number. */
export const FAN_NAMES = names`
  Alex, Emma, James, Olivia, Daniel, Sophie, Marcus, Chloe, Ryan, Hannah, Tyler, Grace, Ethan, Lily, Jordan,
  Megan, Lucas, Zoe, Noah, Maya, Kevin, Ella, Adam, Nina`;
