export const FIRM = '12';
/** The branches of resident and of non-resident Indians. */
export const BRANCHES = { resident: 'B-RI', nonResident: 'B-NRI' };
