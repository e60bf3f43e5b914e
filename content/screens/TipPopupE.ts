import { call, Label, Layout, ref, ScrollView } from "../../engine";
import { TipPopupE, typeEItem } from "../../game/scripts/screens/TipPopupE";
import { slot, ui } from "../kit/ui";
import { Thing, thing } from "../scene/thing";
import { badge } from "./badge";
import { button, row, scrolling, text, videoSign } from "./parts";
import { popup } from "./popupShell";

const WIDTH = 540;

const step = text("typeEItem", "", {
	width: WIDTH - 20,
	size: 30,
	wrap: true,
	grow: true,
	shrink: false,
	align: "left",
});
const list = new Thing("content")
	.size(WIDTH, 0)
	.anchor(0.5, 1)
	.at(0, 155)
	.with(Layout, { kind: "column", grow: true, spacingY: 10, paddingTop: 8, paddingBottom: 8 });
const scroll = scrolling("scrollView", WIDTH, 310, list);
const hint = text("tipLabel", "", { width: WIDTH - 20, height: 150, size: 38, wrap: true, color: ui.accent });
const free = badge("red_bd");
const more = button("moreTipsBtn", "更多提示", call("", TipPopupE, "clickMoreTipsBtn"), {
	width: 270,
	height: 104,
	sign: videoSign("ad", 40).at(-95, 4),
}).holding(free.at(118, 40));

export default popup(
	"TipPopupE",
	TipPopupE,
	{
		title: "提示",
		width: 680,
		height: 920,
		closes: false,
		settings: {
			red_bd: ref(free),
			red_bdLabel: ref(free.children[0], Label),
			tipLabel: ref(hint, Label),
			typeEItem: step.with(typeEItem, { label: ref("", Label) }),
			scrollView: ref(scroll, ScrollView),
			moreTipsBtn: ref(more),
		},
	},
	hint.at(0, 255),
	text("caption", "【请按照提示顺序操作】", { width: WIDTH, size: 30, color: "#8a5a34" }).at(0, 145),
	thing("ground", slot(WIDTH + 30, 340)).at(0, -55),
	scroll.at(0, -55),
	row(
		"buttons",
		more,
		button("closeBtn", "我知道了", call("", TipPopupE, "clickCloseBtn"), {
			width: 270,
			height: 104,
			look: "secondary",
		}),
	).at(0, -330),
);
