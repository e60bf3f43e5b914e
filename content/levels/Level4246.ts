import { Level4246 } from "../../game/subLevelCode4/Level4246";
import { type HeadName, type Look, laugh, point, shock, sweat } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { waitingHall } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { crate } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { textButton } from "../scene/textButton";
import { group, thing } from "../scene/thing";

type Packed = readonly [look: IconName, says: string, hint: string];
const GUESTS: readonly (readonly [
	head: HeadName | IconName,
	look: Look | null,
	things: readonly Packed[],
	fine: readonly IconName[],
])[] = [
	[
		"man-beard",
		{ clothes: "sporty", top: "red", pattern: "stripes", hat: icon("pirate-flag", 110) },
		[
			["bomb", "保龄球！带线的保龄球。", "哪个球带着一根线？"],
			["dagger", "牙签。我牙缝大。", "牙缝再大，牙签也不该这么尖"],
			["parrot", "它有票！它自己说的。", "有位乘客自己说买过票"],
		],
		["socks", "toothbrush"],
	],
	[
		"woman-mage",
		{ clothes: "robe", top: "purple" },
		[
			["broom", "我的备用飞机，万一你们晚点。", "不坐飞机，她平时骑什么？"],
			["frog", "他是我男朋友，昨天还是人。", "昨天还是人，今天呱呱叫"],
			["test-tube", "不到一百毫升！喝了就变一百毫米。", "这瓶水会冒泡，喝之前想一想"],
		],
		["womans-hat", "open-book"],
	],
	[
		"old-woman",
		{ clothes: "robe", top: "brown" },
		[
			["kitchen-knife", "儿子家的刀不快！", "剁饺子馅用的，交给机长保管吧"],
			["rooster", "活的才新鲜！嘘，别叫！", "谁会在天上打鸣？"],
			["hot-pepper", "辣酱，才二十斤。", "空姐闻一闻，眼泪就下来"],
		],
		["glasses", "yarn"],
	],
	[
		"alien",
		null,
		[
			["flying-saucer", "折叠的，能上飞机。", "飞机里再装一架飞机？"],
			["satellite-antenna", "我要给家里打电话。", "他想家了，家有三百光年远"],
			["cow", "路上捡的。", "路上捡的，还会“哞”"],
		],
		["t-shirt", "headphone"],
	],
	[
		"santa-claus",
		{ clothes: "suit", top: "red" },
		[
			["deer", "随身行李，一共八只。", "没有它，雪橇得自己推"],
			["bell", "不响的。……叮叮当！", "他说不响，你摇摇看"],
			["brick", "烟囱，自带的。你们的太窄。", "有人嫌别家的烟囱太窄"],
		],
		["gloves", "cookie"],
	],
];
const screen = picture(
	"x-ray screen",
	700,
	250,
	() =>
		box(0, 0, 700, 250, "#3c4a63", 26) +
		box(20, 20, 660, 210, "#cdeef5", 16) +
		box(50, 60, 600, 150, "#a8dbe8", 34),
);
/** Where things lie in a bag: what is fine lies among the others. */
const ORDER = [0, 3, 1, 4, 2] as const;
const guest = (number: number) => {
	const [who, look, things, fine] = GUESTS[number - 1];
	const packed = [...things.map(([one]) => one), ...fine];
	const one = group(
		`ke${number}`,
		look
			? person(`ren${number}`, who as HeadName, look, { idle: sweat() })
					.at(-130, -365)
					.scaled(0.85)
			: animal(`ren${number}`, who as IconName, { size: 290 }, { idle: sweat() }).at(-130, -365),
		ORDER.map((place, i) =>
			thing(place < 3 ? `p${3 * (number - 1) + place + 1}` : "", icon(packed[place], 108)).at(
				-240 + i * 120,
				403,
			),
		),
		textButton(`fangxing${number}`, "放行", 220, "green").at(-130, -465),
	);
	return number > 1 ? one.hidden() : one;
};

export default level(Level4246, () => ({
	row: {
		configId: 4246,
		levelName: "行李过安检",
		title: "每人有三样不能带！\n点出来，再按绿钮放行",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4246, {
		place: waitingHall({ only: [] }),
		things: () => [
			thing("", screen).at(0, 410),
			[1, 2, 3, 4, 5].map(guest),
			person(
				"nan1",
				"woman-police-officer",
				{ clothes: "uniform", top: "navy" },
				{ idle: point(), idle2: shock(), idle3: laugh() },
			)
				.at(185, -365)
				.scaled(0.85),
			group(
				"heap",
				GUESTS.flatMap(([, , things], guest) =>
					things.map(([look], i) => {
						const place = 3 * guest + i;
						return thing(`taken p${place + 1}`, icon(look, 84))
							.at(85 + (place % 5) * 62, -385 + Math.floor(place / 5) * 46)
							.hidden();
					}),
				).reverse(),
			),
			thing("", crate({ width: 330, height: 130, style: "wood" })).at(208, -468),
		],
		items: {
			...Object.fromEntries(
				GUESTS.flatMap(([, , things], guest) =>
					things.map(([, says, hint], i) => [
						`p${3 * guest + i + 1}`,
						{
							by: "tap" as const,
							hint,
							says: [[`ren${guest + 1}`, says]] as const,
						},
					]),
				),
			),
			fangxing1: { by: "tap" },
			fangxing2: { by: "tap" },
			fangxing3: { by: "tap" },
			fangxing4: { by: "tap" },
			fangxing5: { by: "tap", hint: "五个包都干净了，全部放行" },
		},
		voices: { nan1: "woman", ren1: "man", ren2: "woman", ren3: "oldWoman", ren4: "monster", ren5: "oldMan" },
		lines: {
			1: ["nan1", "下一位！包放上来，看屏幕。"],
			17: ["nan1", "嘀嘀嘀！包里还有东西在动！"],
			18: ["nan1", "都查完了！没收的东西……够我开个动物园。"],
		},
	}),
}));
