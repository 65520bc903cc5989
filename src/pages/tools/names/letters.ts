/** The chips of a letter bar; a letter that begins no name is disabled. */
export const letterOptions = (records: { name: string }[]) =>
  [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((letter) => ({
    value: letter,
    label: letter,
    disabled: !records.some(({ name }) => name.startsWith(letter)),
  }));
