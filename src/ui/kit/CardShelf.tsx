/*
 * Shows the cards, the waiting, empty and failed states, the HTML pieces and the entrance
 * animations with fixed sample data. The only state is the chosen tab in `CardShelf` and the show
 * flag in `MotionShelf`; the other presses go to `nothing`. Several pieces appear twice, once with
 * a short text and once with `longText`, so that a layout which breaks on long words is seen at
 * once. `MotionShelf` is a component of its own, so toggling its flag does not draw the cards
 * again.
 */
import { useState } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import FileText from 'lucide-react-native/icons/file-text'
import House from 'lucide-react-native/icons/house'
import { WebPage } from '@/platform/WebPage'
import { theme } from '@/core/theme'
import { KeldButton } from '../buttons/KeldButton'
import { Card } from '../cards/Card'
import { CommunityUtilityButton } from '../cards/CommunityUtilityButton'
import { DocumentCard } from '../cards/DocumentCard'
import { GraphAccountSummury } from '../cards/GraphAccountSummury'
import { NoData } from '../cards/NoData'
import { RequestButton } from '../cards/RequestButton'
import { SwitchTab } from '../cards/SwitchTab'
import { CustomText } from '../CustomText'
import { DetailRows } from '../DetailRows'
import { HtmlText } from '../HtmlText'
import { Loader } from '../Loader'
import { OpaqueGradImageMask } from '../motion/OpaqueGradImageMask'
import { FadeView, SlideView } from '../motion/SlideView'
import { TryAgain } from '../TryAgain'
import { longText, nothing, Row, Shelf } from './Shelf'

/**
 * The id is the index in the list, 0 to 2, so "My requests" gets id 1. The tab state starts at 0
 * and therefore selects "Services"; reordering the titles changes which one starts selected.
 */
const tabs = ['Services', 'My requests', 'Reported issues'].map((val, id) => ({ id, val }))
/**
 * One element made as the module loads and handed to all three utility buttons; it holds no state,
 * so they can share it.
 */
const icon = <House size={20} color={theme.colors.black} />
const { lightGreen, lightRed, red, primary } = theme.colors

export function CardShelf() {
  const [tab, setTab] = useState(0)
  // The graph card takes its share twice, as the fraction 0.26 and as the number 26 (0.26 × 100),
  // so a new sample has to change both. The document cards use their title as the key, which works
  // only while the titles differ. The loader and the web page stand in fixed heights, so they take
  // a known space in the scrolling page.
  return (
    <>
      <Shelf name="Cards">
        <SwitchTab value={tabs} selected={tab} onChange={({ id }) => setTab(id)} />
        <RequestButton title="Report an Issue in Common Area" onPress={nothing} />
        <RequestButton title={longText} onPress={nothing} />
        <Card viewStyle={{ padding: 18 }}>
          <DetailRows
            rows={[
              ['Request', 'SR-10482'],
              ['Remarks', longText],
            ]}
          />
          <DetailRows
            inLines
            rows={[
              ['Rent', 'AED 85,000.00'],
              ['Terms', longText],
            ]}
          />
        </Card>
        <Row>
          <CommunityUtilityButton icons={icon} title="Services" onPress={nothing} />
          <CommunityUtilityButton
            icons={icon}
            showTwoLine
            line1="Classes &"
            line2="Offerings"
            onPress={nothing}
          />
          <CommunityUtilityButton icons={icon} title="Storage Booking" disabled onPress={nothing} />
        </Row>
        <ScrollView horizontal>
          {['Community handbook 2027', longText].map((title) => (
            <DocumentCard
              key={title}
              title={title}
              size="1.2 MB"
              url="https://keldra.example/handbook.pdf"
              icon={<FileText color={red} />}
              color={lightRed}
            />
          ))}
        </ScrollView>
        <GraphAccountSummury
          progressGraphData={0.26}
          total={26}
          Breakdown="Cleaning"
          Cost="1,250"
          color={lightGreen}
          backgroundStyle={{ backgroundColor: lightGreen }}
        />
      </Shelf>
      <Shelf name="Waiting, empty and failed">
        <Loader height={80} color={primary}>
          <CustomText look="body">One moment</CustomText>
        </Loader>
        <NoData message="No Documents" height={260} />
        <TryAgain onPress={nothing} />
      </Shelf>
      <Shelf name="Pages">
        <HtmlText html="<p>Quiet hours are from <strong>ten to seven</strong>.</p><ol><li>Pets on a lead</li></ol>" />
        <View style={{ height: 60 }}>
          <WebPage html="<p>A page of the web</p>" />
        </View>
      </Shelf>
      <MotionShelf />
    </>
  )
}

/**
 * Both entrances follow the one `show` flag, so they come and go together over the same picture.
 * The box is 240 high and cuts off what overflows, which keeps a sliding body from being drawn
 * over the neighbouring pieces.
 */
function MotionShelf() {
  // Starts as true, so the pieces are there on the first draw and the button first reads "Leave";
  // after a press it reads "Come back".
  const [show, setShow] = useState(true)
  return (
    <Shelf name="Entrances">
      <View style={{ height: 240, overflow: 'hidden' }}>
        <Image source={require('../../../assets/header.jpg')} style={StyleSheet.absoluteFill} />
        <OpaqueGradImageMask />
        <FadeView
          show={show}
          body={
            <CustomText look="headH3" style={{ color: 'white', padding: 20 }}>
              Lumira Heights
            </CustomText>
          }
        />
        <SlideView
          show={show}
          style={{ borderTopLeftRadius: 20, borderTopRightRadius: 20 }}
          body={
            <CustomText look="body" style={{ padding: 20 }}>
              What the screen has to say
            </CustomText>
          }
        />
      </View>
      <KeldButton title={show ? 'Leave' : 'Come back'} onPress={() => setShow(!show)} />
    </Shelf>
  )
}
