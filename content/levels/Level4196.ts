import type { Picture } from "../../engine";
import { Level4196 } from "../../game/subLevelCode4/Level4196";
import { breathe, cry, doll, type HeadName, halfOf, type Look, phone, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { disc, hang, picture } from "../kit/shapes";
import { airConditioner, bed, board, television } from "../kit/things";
import { dialogue, level } from "../level";
import { person } from "../scene/people";
import { stage } from "../scene/stage";
import { tell } from "../scene/steps";
import { textButton } from "../scene/textButton";
import { thing } from "../scene/thing";
import { accepts, dragOrTap, taps } from "../scene/toolkit";
import { words } from "../scene/words";

/** Somebody to take along: he stands behind the shelf like everything else on offer. */
const friend = (head: HeadName, look: Look) =>
	picture(`friend ${head}`, 150, 110, () => hang(halfOf(`half ${head}`, doll(head, look)), 75, 61, 0.43));

const LOOKS: Readonly<Record<string, Picture>> = {
	chuang: icon("bed", 130),
	kongtiao: airConditioner({ width: 140 }),
	diannao: icon("laptop", 120),
	shouji: icon("mobile-phone", 110),
	wifi: icon("antenna-bars", 110),
	pj: icon("beer-mug", 110),
	bjl: icon("soft-ice-cream", 115),
	nanyou: friend("man-beard", { top: "green" }),
	nvyou: friend("woman-curly-hair", { clothes: "frock", top: "red" }),
	shejiao: icon("mobile-phone-with-arrow", 120),
	shiwu: icon("bento-box", 125),
};
const PLACES = ["chuang", "shouji", "bjl", "nanyou", "diannao", "kongtiao", "pj", "nvyou", "wifi"];
/** What becomes one with what. */
const TOGETHER: Readonly<Record<string, readonly [other: string, made: string]>> = {
	shouji: ["wifi", "shejiao"],
	wifi: ["shouji", "shejiao"],
	pj: ["bjl", "shiwu"],
	bjl: ["pj", "shiwu"],
};
const label = (name: string, size: number, color: number) => words("", size, [230, size * 1.5], color, name);
const mark = (name: string) =>
	thing(
		`${name} mark`,
		picture("mark", 52, 52, () => disc(26, 26, 26, "#f0464d")),
	)
		.at(46, 46)
		.holding(label("place", 34, 0xffffff))
		.hidden();
const choice = (name: string) => {
	const one = thing(name, LOOKS[name]).holding(mark(name));
	const together = TOGETHER[name];
	if (!together) return taps(one, Level4196, "clickCall", name);
	const [other, made] = together;
	return accepts(dragOrTap(one, name, [tell(Level4196, "DargCall", name)]), other, [
		tell(Level4196, "TriggerCall", made),
	]);
};

export default level(Level4196, () => ({
	row: {
		configId: 4196,
		levelName: "一个人住三十天",
		title: "只能带四样！点一下就选上，\n有的东西要拖到一起才有用",
		time: 120,
		tipType: "E",
	},
	card: { at: [0, 313], width: 640 },
	...stage({
		place: room({ only: [], wall: "#d9ecf7" }),
		things: [
			person(
				"zhuchi",
				"woman-blonde-hair",
				{ clothes: "suit", top: "rosy" },
				{ idle: talk({ thing: icon("microphone") }) },
			)
				.at(-225, -520)
				.scaled(0.8),
			thing("", icon("movie-camera", 165)).mirrored().at(235, -448),
			[405, 222, 39].map((y) => thing("", board({ width: 690 })).at(0, y - 78)),
			PLACES.map((name, i) =>
				choice(name)
					.at((i % 3) * 225 - 225, 405 - Math.floor(i / 3) * 183)
					.scaled(1.2),
			),
			choice("shejiao").scaled(1.2).hidden(),
			choice("shiwu").scaled(1.2).hidden(),
			taps(textButton("over", "就这四样", 300, "green"), Level4196, "over").at(170, -285),
			thing("dianshi", television({ width: 640, height: 440, on: true }))
				.at(0, 110)
				.above(16)
				.holding(
					[0, 1, 2, 3].map((i) =>
						label(`name${i + 1}`, 40, 0x4a2c18).at((i % 2) * 260 - 130, 170 - Math.floor(i / 2) * 54),
					),
					person(
						"ta",
						"man-curly-hair",
						{ clothes: "tshirt", top: "green" },
						{ idle: breathe(), enjoys: phone({ face: "laughing" }), regrets: cry() },
					)
						.at(0, -165)
						.scaled(0.53)
						.hidden(),
					thing("chuang2", bed({ width: 330, height: 150 }))
						.at(0, -105)
						.hidden(),
				)
				.hidden(),
		],
		bubbles: ["zhuchi"],
	}),
	speech: dialogue(
		{ zhuchi: "woman" },
		["zhuchi", "挑战：一个人住三十天，只能带四样！"],
		["zhuchi", "三十天过去了！他……怎么不肯出来？"],
		["zhuchi", "“有床有网有吃的，再来三十天！”"],
		["zhuchi", "第二天：床很大，肚子很空。他出来了。"],
		["zhuchi", "第一天晚上喝完了，第二天早上哭着出来了。"],
		["zhuchi", "十分钟后，冰淇淋化了，他也化了。"],
		["zhuchi", "第三天，他开始跟墙聊天了。"],
	),
	hints: ["三十天的夏天，最怕热", "躺着才舒服", "光喝光吃一样都不够，放到一起", "手机没有网，只能当镜子"],
}));
