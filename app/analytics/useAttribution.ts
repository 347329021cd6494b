import {useConfig} from '@app/config/useConfig'
import {buildEnvironment} from '@app/startup/buildEnvironment'
import {facebook} from '@platform/facebook'
import {kochava} from '@platform/kochava'
import {useEffect} from 'react'

/** How long the tracker waits for the answer to the tracking question. */
const TRACKING_WAIT_SECONDS = 90

const isPublic = ['production', 'staging'].includes(buildEnvironment)

function startTracker(androidGuid?: string, iosGuid?: string): void {
  kochava.enableTrackingQuestion()
  kochava.setTrackingWait(TRACKING_WAIT_SECONDS)
  kochava.registerAndroidGuid(androidGuid)
  kochava.registerIosGuid(iosGuid)
  kochava.start()
}

/** Starts what tells which advertisement brought a player. */
export function useAttribution(): void {
  const {androidGuid, iosGuid} = useConfig()?.defaults?.kochava ?? {}
  useEffect(() => {
    startTracker(androidGuid, iosGuid)
    if (!isPublic || !androidGuid || !iosGuid) return
    facebook.initialize()
    startTracker(androidGuid, iosGuid)
  }, [androidGuid, iosGuid])
}
