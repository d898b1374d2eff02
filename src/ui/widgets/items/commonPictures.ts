/** Pictures that code asks for by their names in the package "Common". */
const picture = (asset: string) => ({ asset });

/** Frames of cells, by quality. */
export const grid0 = picture('cell0');
export const grid1 = picture('cell1');
export const grid2 = picture('cell2');
export const grid3 = picture('cell3');
export const grid4 = picture('cell4');
export const grid5 = picture('cell5');
export const grid6 = picture('cell6');
export const grid7 = picture('cell7');

/** Grades, as `qualityArr` names them. */
export const qd1 = picture('grade1');
export const qd2 = picture('grade2');
export const qd3 = picture('grade3');
export const qd4 = picture('grade4');

/** Camps; 0 and 99 stand for any. */
export const camp0 = picture('camp-any');
export const camp1 = picture('beings-mark-fire');
export const camp2 = picture('beings-mark-water');
export const camp3 = picture('beings-mark-wood');
export const camp4 = picture('beings-mark-earth');
export const camp5 = picture('beings-mark-dark');
export const camp99 = camp0;

const life = picture('attribute-life');
const attack = picture('attribute-attack');
const armour = picture('attribute-armour');
const ward = picture('attribute-ward');

/** Attributes, by their numbers. */
export { armour as '103', attack as '102', life as '101', ward as '104' };
