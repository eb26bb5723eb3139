/*
 * Holds the built-in activities with their icons and test ids, and narrows them to those the
 * server offers. The table supplies order and looks, while the server's keyword supplies the
 * title. The result is a sorted copy, so the caller's array keeps its order.
 */
import type { ComponentType } from 'react'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { IconProperties } from 'app/icons/iconProperties'
import {
  BabyShowerIcon,
  ChairIcon,
  PartyIcon,
  PhotoCameraIcon,
  VideoCameraIcon,
  WhiteboardIcon,
} from 'app/icons/namedIcons'
import type { SearchKeyword } from 'app/session/envConfig'

type DefaultActivity = {
  /** The id of the activity that the server offers. */
  type: string
  /**
   * Position in the list, lowest first.
   */
  order: number
  testID: string
  Icon: ComponentType<IconProperties>
}

const ids = testIDs.config.activities

/**
 * Matching goes by `type`, not by the key, so `type` must equal the server's id exactly.
 */
export const DefaultActivity: Record<string, DefaultActivity> = {
  PhotoShoot: {
    type: 'photo-shoot',
    order: 0,
    testID: ids.photoShootButton,
    Icon: PhotoCameraIcon,
  },
  VideoShoot: {
    type: 'video-shoot',
    order: 1,
    testID: ids.videoShootButton,
    Icon: VideoCameraIcon,
  },
  Party: { type: 'party', order: 2, testID: ids.partyButton, Icon: PartyIcon },
  Meeting: { type: 'meeting', order: 3, testID: ids.meetingButton, Icon: ChairIcon },
  Workshop: { type: 'workshop', order: 4, testID: ids.workShopButton, Icon: WhiteboardIcon },
  BabyShower: { type: 'baby-shower', order: 5, testID: ids.bodyShowerButton, Icon: BabyShowerIcon },
}

/** The default activities that the server offers too, with the server's names. */
export const getDefaultActivities = (
  searchActivities: SearchKeyword[] | null | undefined,
  defaultActivities: DefaultActivity[],
) =>
  [...defaultActivities]
    .sort((a, b) => a.order - b.order)
    .flatMap((activity) => {
      // Without a server list nothing is found, and the result is empty.
      const offered = searchActivities?.find(({ id }) => id === activity.type)
      // `flatMap` drops the empty arrays: if only "meeting" and "party" are offered, Party (2)
      // comes before Meeting (3).
      return offered ? { ...activity, title: offered.dropdown } : []
    })
