/**
 * Supplies the saved messages of one seeded host as a map from host id to a list of templates.
 * Each call builds a new map, so changes to one don't reach the next.
 */
export type MessageTemplate = { id: string; name: string; content: string }

/** By the id of the host who wrote them. */
export const createMessageTemplates = () =>
  new Map<string, MessageTemplate[]>([
    [
      'host-1',
      [
        {
          id: 'template-1',
          name: 'Arrival',
          content:
            'The entrance is the blue door beside the bakery. Ring the lower bell, and I will let you in.',
        },
        {
          id: 'template-2',
          name: 'Parking',
          content: 'There are two places in the yard. Please leave the one beside the gate free.',
        },
      ],
    ],
  ])
