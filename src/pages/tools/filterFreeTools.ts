import { FREE_TOOL_SECTIONS } from '../../content/tools/free-tools.ts';

/** The sections that have a tool with the query in its title or description, with those tools. */
export function filterFreeTools(query: string) {
  const matches = (text: string) => text.toLowerCase().includes(query.toLowerCase());
  return FREE_TOOL_SECTIONS.map(({ name, tools }) => ({
    name,
    tools: tools.filter(({ title, description }) => matches(title) || matches(description)),
  })).filter(({ tools }) => tools.length > 0);
}
