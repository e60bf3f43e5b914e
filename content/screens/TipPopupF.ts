import { Mask, ref, ScrollView, Sprite } from "../../engine";
import { TipPopupF } from "../../game/scripts/screens/TipPopupF";
import { Thing } from "../scene/thing";
import { popup } from "./popupShell";

const answer = new Thing("daan").with(Sprite);
const scroll = new Thing("scrollView")
	.size(620, 820)
	.with(Mask)
	.with(ScrollView, { content: ref(answer) })
	.holding(answer);

export default popup(
	"TipPopupF",
	TipPopupF,
	{
		title: "提示",
		width: 700,
		height: 980,
		settings: { daanSprite: ref(answer, Sprite) },
	},
	scroll.at(0, -40),
);
