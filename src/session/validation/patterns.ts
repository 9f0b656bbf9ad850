// What the customer forms accept. A leaf: every form may import it.

export const NUMBERS = /[0-9]/;
export const NO_WHITE_SPACES = /^\S+$/;
/** Something visible, on one line: street and city. */
export const WHITE_SPACES_2 = /^.*\S.*$/;

// Global, so only for `replace`: `test` would remember where it stopped.
export const NOT_NUMBERS = /[^0-9]/g;
export const NON_ALPHANUMERIC = /[^a-zA-Z0-9\s]/g;

/** Login names. */
export const ALPHANUMERIC_1 = /^\s*([A-Za-z0-9_.\\-]*)\s*$/;

/** Passwords: printable ASCII without the space and "|". */
export const ALPHANUMERIC_2 = /^[!-{}~]+$/;
export const AT_LEAST_ONE_NUMBER = /[0-9]/;
export const AT_LEAST_ONE_UPPERCASE = /[A-Z]/;
export const AT_LEAST_ONE_LOWERCASE = /[a-z]/;
export const AT_LEAST_ONE_SPECIAL_CHAR = /[!"#$%&'()*+,\-./:;<=>?@[\\\]^_`{}~]/;

// First names must match the first and none of the others.
export const POLISH_CHARS_1 =
  /^(\s*[A-Za-ząćęłńóśźżĄĆĘŁŃÓŚŹŻ]+([ \-.'][A-Za-ząćęłńóśźżĄĆĘŁŃÓŚŹŻ]+)*\s*)$/;
export const SPECIAL_CHARS_1 = /[!"#$%&()*+,/:;<=>?@[\\\]^_`{|}~]/;
export const STRUCTURE_1 = /^[-.']/;
export const STRUCTURE_2 = /[-.']$/;
export const STRUCTURE_3 = /[-.']{2,}/;

// Last names likewise; they may hold any kind of apostrophe.
export const POLISH_CHARS_2 =
  /^(\s*[A-Za-ząćęłńóśźżĄĆĘŁŃÓŚŹŻ]+([ \-.`‘’'][A-Za-ząćęłńóśźżĄĆĘŁŃÓŚŹŻ]+)*\s*)$/;
export const SPECIAL_CHARS_2 = /[!"#$%&()*+,/:;<=>?@[\\\]^_{|}~]/;
export const STRUCTURE_4 = /^[-.`‘’']/;
export const STRUCTURE_5 = /[-.`‘’']$/;
export const STRUCTURE_6 = /[-.`‘’']{2,}/;

/** 6 to 254 characters, at most 64 before the "@", two or more labels after it. */
export const EMAIL =
  /^\s*(?=[a-zA-Z0-9@.!#$%&'*+/=?^_‘{|}~-]{6,254}\s*$)(?=[a-zA-Z0-9.!#$%&'*+/=?^_‘{|}~-]{1,64}@)[a-zA-Z0-9!#$%&'*+/=?^_‘{|}~-]+(?:\.[a-zA-Z0-9!#$%&'*+/=?^_‘{|}~-]+)*@(?:(?=[a-zA-Z0-9-]{1,63}\.)[a-zA-Z0-9](?:[a-zA-Z0-9-]*[a-zA-Z0-9])?\.)+(?=[a-zA-Z0-9-]{1,63}\s*$)[a-zA-Z0-9](?:[a-zA-Z0-9-]*[a-zA-Z0-9])?\s*$/;

export const PESEL = /^\d{11}$/;
/** The form only, not the ranges. @public */
export const DATE = /^\d{4}-\d{2}-\d{2}$/;
export const POSTAL_CODE = /^\d{2}-\d{3}$/;
