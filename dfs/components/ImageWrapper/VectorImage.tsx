import {start} from '@platform/async/start'
import {Boundary} from '@platform/boundary'
import {useEffect, useEffectEvent, useId, useState} from 'react'
import type {DimensionValue} from 'react-native'
import {SvgAst} from 'react-native-svg'
import {fetchDrawing, type VectorPicture} from './vectorPicture'

/** One address in one colour for its whole life; its caller gives others a new key. */
export function VectorImage({
  address,
  colour,
  width,
  height,
  onFailure,
}: {
  address: string
  colour?: string
  width?: DimensionValue
  height?: DimensionValue
  onFailure: () => void
}) {
  const mark = useId()
  const [drawing, setDrawing] = useState<VectorPicture>()
  const fail = useEffectEvent(onFailure)

  useEffect(() => {
    const request = new AbortController()
    const {signal} = request
    start(async () => {
      try {
        const found = await fetchDrawing(address, {colour, mark, signal})
        if (!signal.aborted) setDrawing(found)
      } catch {
        if (!signal.aborted) fail()
      }
    })
    return () => request.abort()
  }, [address, colour, mark])

  if (!drawing) return null
  return (
    // Nobody has tried a picture of the server's before the player sees it.
    <Boundary onError={onFailure}>
      <SvgAst ast={drawing} override={{width, height}} />
    </Boundary>
  )
}
