import { Blocker, Button, call, Label, Mask, ProgressBar, RichText, ref, Sprite } from "../../engine";
import { layer } from "../../game/scripts/screens/layer";
import { TipsManager } from "../../game/scripts/screens/TipsManager";
import { PANEL } from "../../game/scripts/toolkit/freeScreen";
import { box } from "../kit/shapes";
import {
	clock,
	countPill,
	DROP,
	drawer,
	hintButton,
	onBright,
	progressFill,
	progressTrack,
	SHADE,
	subtitleStrip,
	titleBar,
	ui,
} from "../kit/ui";
import { drawing } from "../kit/ui/drawing";
import { group, Thing, thing } from "../scene/thing";
import { badge } from "./badge";
import { otherGame } from "./otherGames";
import { button, pinned, round, text, videoSign } from "./parts";

const TITLE = { width: 476, height: 92 };

// Mask and text begin at their left ends, so that the title slides in from there.
const titleMask = new Thing("titleMask")
	.size(720, 112)
	.anchor(0, 0.5)
	.at(-262, 4)
	.with(Mask)
	.holding(
		text("titleLabel", "", { ...TITLE, size: 44, wrap: true })
			.anchor(0, 0.5)
			.at(0, 0),
	);

const gauge = thing(
	"timeSprite",
	drawing("gauge", 122, 50, () => box(0, 0, 122, 50, "#ffecc8", 25)),
).at(0, DROP / 2);
const seconds = text("timeLabel", "", { width: 78, height: 50, size: 33, color: ui.accent }).at(21, DROP / 2);
const time = thing("time", countPill(136, 72)).holding(
	gauge,
	thing("clock", clock(40)).at(-41, DROP / 2),
	seconds,
);

const found = new Thing("found")
	.size(150, 50)
	.with(RichText, { size: 40, shrink: true, outline: { color: 0xfff3df, width: 2 } })
	.at(44, 1);
const fill = thing("fill", progressFill(300, 48));
const count = thing("progressBar", progressTrack(320, 68))
	.with(Blocker)
	.with(ProgressBar, { bar: ref(fill, Sprite) })
	.holding(fill, text("caption", "满意度", { width: 90, size: 26 }).at(-92, 1), found);

const film = videoSign("tipAd", 50).at(-74, 36);
const free = badge("red_bd");
const tip = thing("tipBtn", hintButton(184, 92))
	.with(Button, { handlers: [call("", layer, "clickTipBtn")] })
	.holding(
		text("label", "提示", { width: 90, size: 40, ...onBright }).at(32, DROP / 2),
		film,
		free.at(74, 38),
	);

const more = button("addTimeBtn", "+60s", call("", layer, "clickAddTimeBtn"), {
	width: 176,
	height: 88,
	look: "amber",
	size: 34,
	sign: videoSign("ad", 40).at(-50, 4),
});

const ground = thing("drawer", drawer(PANEL.bottom));

const subtitle = text("words", "", { width: 660, height: 76, size: 32, wrap: true, color: "#ffffff" });

export default new Thing("layer")
	.fillsScreen()
	.with(layer, {
		titleLabel: ref("titleLabel", Label),
		titleMaskNode: ref(titleMask),
		timeLabel: ref(seconds, Label),
		timeSprite: ref(gauge, Sprite),
		tipAdNode: ref(film),
		addTimeBtnNode: ref(more),
		ziMu: ref("ziMu"),
		ziMuLabel: ref(subtitle, Label),
		red_bd: ref(free),
		red_bdLabel: ref(free.children[0], Label),
		progressBar: ref(count, ProgressBar),
		progressLabel: ref(found, RichText),
		rePlayBtnNode: ref("rePlayBtn"),
		groundNode: ref(ground),
	})
	.holding(
		pinned(ground, { bottom: 0 }),
		pinned(
			group("title", thing("bar", titleBar()).at(0, -SHADE / 2), titleMask)
				.size(750, 120)
				.with(Blocker),
			{ top: 0 },
		),
		pinned(round("backBtn", "pause", call("", layer, "clickBackBtn"), 80), { left: 20, top: 18 }),
		pinned(time, { right: 16, top: 22 }),
		pinned(count, { left: 206, bottom: 32 }),
		pinned(more, { left: 16, bottom: 22 }),
		pinned(tip, { right: 16, bottom: 20 }),
		pinned(otherGame(), { right: 16, top: 130 }),
		pinned(
			thing("ziMu", subtitleStrip(710, 92))
				.with(TipsManager, { tipsTalk: ref(subtitle, Label) })
				.holding(subtitle),
			{ bottom: 140 },
		),
		pinned(
			button("rePlayBtn", "重玩", call("", layer, "clickRePlayBtn"), {
				width: 130,
				height: 84,
				look: "secondary",
			}),
			{
				left: 16,
				top: 130,
			},
		),
		pinned(
			new Thing("particulars")
				.size(300, 26)
				.holding(new Thing("ground"), text("words", "", { width: 300, height: 26, size: 20, ...onBright })),
			{ left: 216, bottom: 4 },
		),
	);
