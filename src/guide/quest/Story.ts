/** What `guid_type` says of the story of a quest: how it is told, and when. */
export const Story = { TALK: 0, LAST_TALK: 1, CALL: 2, LAST_CALL: 3, CHAPTER: 4 } as const;
