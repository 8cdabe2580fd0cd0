import { useEffect, useState, type ReactNode } from 'react'
import { Boundary, Broken, type Fault } from '@/ui/Boundary'
import { Panel } from './Section'
import { refreshDashboard } from './useWidget'
import { useWall } from './wall'

function BrokenWidget({ title, isConnection, retry }: Fault & { title: string }) {
  // The wall outlives every widget. Another answer of it means another home or a refresh: worth a new try.
  const { reply } = useWall()
  const [brokeWith] = useState(reply)
  useEffect(() => {
    if (reply !== brokeWith) retry()
  }, [reply, brokeWith, retry])

  const again = () => {
    refreshDashboard()
    retry()
  }
  return (
    <Panel title={title}>
      <Broken isConnection={isConnection} retry={again} />
    </Panel>
  )
}

/** A widget that breaks leaves its name and a way to try again, and the others as they are. */
export const WidgetBoundary = ({ title, children }: { title: string; children: ReactNode }) => (
  <Boundary otherwise={(fault) => <BrokenWidget title={title} {...fault} />}>{children}</Boundary>
)
