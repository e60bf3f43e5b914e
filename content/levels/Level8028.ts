import { Label } from "../../engine";
import { Level8028 } from "../../game/subLevelCode8/Level8028";
import { breathe, motion, open, rage, shock, sneak, still, swing, turnBack } from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { crate, door, plant } from "../kit/things";
import { cover } from "../kit/thumbs";
import { tray } from "../kit/ui";
import { level } from "../level";
import { moving, person } from "../scene/people";
import { conversation, replyButtons } from "../scene/replies";
import { bubble, stage } from "../scene/stage";
import { tell } from "../scene/steps";
import { Thing, thing } from "../scene/thing";
import { accepts, item, taps } from "../scene/toolkit";

const black = picture("black", 900, 1700, () => box(0, 0, 900, 1700, "#000000"));

/** Writes on the board, and sees nothing. */
const writes = motion(
	1.6,
	{},
	(share) => ({ handR: [110 + swing(share, 8, 0.4), 200 + swing(share, 14, 1.6)] }),
	{ back: true },
);

const rules = taps(thing("gui_ze2", tray(620, 420)).at(0, 60).above(25), Level8028, "hideGuZe").holding(
	new Thing("text").size(540, 360).tinted(0x7a4a21).with(Label, {
		text: "她想溜出教室。\n答对一题，爬一步。\n答得太慢，老师会回头：\n快点她，让她躲起来！",
		size: 42,
		wrap: true,
		shrink: true,
	}),
);

export default level(Level8028, () => ({
	row: {
		configId: 8028,
		levelName: "溜出教室",
		title: "帮她溜出教室\n老师回头前点她躲好",
		time: 0,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	thumb: cover("potted-plant", { beside: "school" }),
	...stage({
		place: classroom({ only: ["board", "clock"] }),
		things: [
			moving("men", door({ width: 190, height: 360, color: "#c0643c" }), {
				open: open({ shows: door({ width: 190, height: 360, open: true }) }),
			}).at(285, -130),
			accepts(
				person(
					"lao_shi",
					"woman-red-hair",
					{ clothes: "suit", top: "purple" },
					{
						idle: writes,
						says: writes,
						idle3: breathe({ face: "angry" }),
						"8028_25": turnBack,
						"8028_26": rage,
						"8028_16": shock,
					},
				)
					.at(0, -130)
					.scaled(0.75),
				"hezi",
				[tell(Level8028, "dropBox")],
			),
			taps(
				person(
					"nv",
					"girl",
					{ clothes: "frock", top: "mint", build: "small" },
					{ climb: sneak, idle2: still({ shows: plant({ height: 230 }) }) },
				)
					.at(-290, -215)
					.scaled(0.8),
				Level8028,
				"cang",
			),
			item("hezi", crate({ width: 120, height: 100, open: true }))
				.at(-290, 330)
				.hidden(),
			moving("zhua", icon("hand-with-fingers-splayed", 300), { defeat: shock }).at(-200, -200).hidden(),
			thing("hei", black).faded(0).above(24),
			rules,
		],
		bubbles: [bubble("lao_shi", 0, 200), bubble("nv", -200, 40)],
		beside: [replyButtons(Level8028)],
	}),
	...conversation(new Level8028().jsonArr, {
		voices: { lao_shi: "woman", nv: "girl" },
		asks: "lao_shi",
		replies: "nv",
		rounds: [
			{ ask: "谁在动？", replies: ["是风", "是我", "没有人"], hint: "风也会动" },
			{ ask: "风怎么穿着鞋？", replies: ["我脱了", "风怕冷", "那是我的鞋"], hint: "风也怕冷" },
			{ ask: "窗户明明关着！", replies: ["从门缝进来的", "我去开", "我从后门走"], hint: "风不走窗户" },
			{
				ask: [
					["lao_shi", "嗯……"],
					["lao_shi", "那你背一首诗！"],
				],
				replies: ["呼——呼——", "床前明月光", "我忘了"],
				hint: "风只会一种声音",
			},
			{
				ask: [
					["lao_shi", "背得不错。"],
					["lao_shi", "作业写了吗？"],
				],
				replies: ["没写", "吹走了", "在书包里"],
				hint: "风会把作业怎么样？",
			},
			{
				ask: "那袋土豆为什么在笑？",
				replies: ["土豆是我同桌", "它想起了笑话", "发芽了，高兴"],
				hint: "春天到了",
			},
			{
				ask: "下课铃响了吗？",
				replies: ["响了！再见！", "没有", "老师，您听错了，是风铃"],
				hint: "风，也有铃",
			},
			{
				ask: "风，你给我站住！",
				replies: ["好的老师", "我不是风", "再见！"],
				hint: "给老师找点事做：一箱作业",
			},
		],
		lines: {
			35: ["lao_shi", "这么多作业！谁也别打扰我！"],
			36: ["lao_shi", "怎么没声音了？我看看！"],
			37: ["lao_shi", "哦，是一盆花。"],
			38: ["lao_shi", "抓到你了！花可不会眨眼睛！"],
			39: ["lao_shi", "这不是风的声音！"],
			42: ["nv", "老师在写黑板，快走！"],
		},
	}),
}));
