import { Level8015 } from "../../game/subLevelCode8/Level8015";
import { breathe, doll, halfOf, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, disc, faint, hang, line, markup, picture, times } from "../kit/shapes";
import { television } from "../kit/things";
import { level } from "../level";
import { listening } from "../scene/listening";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

const SIZE = { width: 720, height: 470 };
const father = [
	"man-curly-hair",
	{ clothes: "tshirt", top: "mint" },
	posing({ handL: [122, 92], handR: [70, 138], lean: -5, head: -6 }, { face: "stuffed", watches: "right" }),
] as const;
const mother = [
	"woman-curly-hair",
	{ clothes: "frock", top: "purple" },
	posing({ handL: [70, 138], handR: [104, 206], lean: 5, head: 6 }, { face: "alarmed", watches: "left" }),
] as const;
/** The set has given up: nothing but snow, and a crack. */
const broken = picture("broken television", SIZE.width, SIZE.height, () => {
	const [wide, high] = [SIZE.width, SIZE.height];
	return (
		markup(television(SIZE)) +
		times(260, (i) =>
			faint(
				0.5,
				box(
					40 + ((i * i * 37 + i * 211) % (wide - 90)),
					36 + ((i * i * 53 + i * 97) % (high - 130)),
					6 + (i % 4) * 4,
					5,
					i % 2 ? "#dfe6ee" : "#7d8796",
				),
			),
		) +
		line(
			`M${wide / 2} 20l-26 60l40 34l-30 70M${wide / 2 + 14} 114l70 26l24 60M${wide / 2 - 26} 80l-70 10l-30 46`,
			"#f4f8fb",
			6,
		)
	);
});

/** They stand in it, since nobody else does any more. */
const frame = picture(
	"frame of the television",
	SIZE.width,
	SIZE.height,
	() =>
		`<path fill-rule="evenodd" fill="#3b4256" d="M24 0H696Q720 0 720 24V446Q720 470 696 470H24Q0 470 0 446V24Q0 0 24 0zM44 26Q28 26 28 42V380Q28 396 44 396H676Q692 396 692 380V42Q692 26 676 26z"/>` +
		line("M30 10H690", "#6b7590", 6) +
		line("M40 404H680", "#262c3d", 6) +
		disc(620, 434, 15, "#8792ab") +
		disc(664, 434, 15, "#8792ab") +
		line("M60 434H210M60 446H210M60 422H210", "#262c3d", 5),
);

/** It works again, and shows this very room: the two of them, and the television between them. */
const onAir = picture("television on air", SIZE.width, SIZE.height, () =>
	[
		markup(television({ ...SIZE, on: true })),
		hang(television({ width: 110, height: 84, on: true }), 360, 236),
		...[father, mother].map(([head, look], i) =>
			hang(
				halfOf(`${head} on air`, doll(head, { ...look, holds: icon("microphone", 90) })),
				292 + i * 136,
				205,
				0.56,
			),
		),
		disc(56, 56, 13, "#f0464d"),
	].join(""),
);

export default level(Level8015, () => ({
	row: {
		configId: 8015,
		levelName: "动画片没画面",
		title: "电视坏了，爸妈来配音！\n按下播放，猜猜是哪一部",
		time: 0,
		tipType: "E",
	},
	card: { at: [0, 190], width: 740, without: ["errorPill", "play"] },
	...listening(
		Level8015,
		livingRoom({ only: ["window"] }),
		[father, mother],
		[
			["siren", "呜哇——呜哇——", "《消防车小红》", "路上的车，都给它让路", "fire-engine"],
			["drill", "突突突突突！", "《楼上又装修》", "星期天早上八点，准时播出", "man-construction-worker"],
			["keyboard", "噼啪，噼啪……", "《加班的蜗牛》", "它打了一夜的字，才打了一行", "snail"],
			["thunder", "轰隆隆！", "《雷公打喷嚏》", "天上有人感冒了", "cloud-with-lightning"],
			["clock", "滴答，滴答……", "《钟楼里的老鼠》", "老鼠住的地方，一秒响一下", "mouse-face"],
			["firecrackers", "噼里啪啦！", "《年兽快跑》", "过年时，谁最怕这个声音？", "dragon-face"],
			["splash", "扑通！", "《河马跳水队》", "运动员太重，裁判全湿了", "hippopotamus"],
			["ghost", "呜……呜……", "《小鬼找妈妈》", "半夜十二点，他还没到家", "ghost"],
			["phone", "丁零零！", "《奶奶快接电话》", "响了半天，奶奶在找眼镜", "old-woman"],
			["fart", "噗——", "《臭鼬上学记》", "他一进教室，大家都开窗", "skunk"],
		],
		{
			says: "电视好了！……怎么在播我们？",
			blames: "不像吗？！",
			within: thing("frame", frame).at(0, 160),
			shows: [
				person(
					"",
					"girl",
					{ build: "small", clothes: "frock", top: "yellow" },
					{ idle: breathe({ back: true, thing: icon("popcorn", 110) }) },
				).at(-95, -440),
				animal("", "cat", { size: 170 }, { idle: breathe() }).at(110, -430),
			],
		},
		thing("broken", broken).at(0, 160),
		thing("on air", onAir).at(0, 160).hidden(),
	),
}));
