/** The fields of a type by name, each with its type, as the text of an object type. */
export function objectType(fields: ReadonlyMap<string, string>): string {
  const texts = [...fields].map(([name, type]) => `${/^[\w$]+$/.test(name) ? name : `'${name}'`}: ${type}`);
  return `{ ${[...texts, ...numberedFields(fields)].join('; ')} }`;
}

/** Fields that differ only in their numbers can also be read by a number: row[`cost${level}`]. */
function numberedFields(fields: ReadonlyMap<string, string>): string[] {
  const families = new Map<string, string[]>();
  for (const [name, type] of fields) {
    const family = name.replace(/\d+/g, '$${number}');
    if (family !== name) families.set(family, [...(families.get(family) ?? []), type]);
  }
  return [...families]
    .filter(([, types]) => types.length > 1)
    .map(([family, types]) => `[name: \`${family}\`]: ${[...new Set(types)].join(' | ')}`);
}
