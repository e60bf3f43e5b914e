/*
 * Sets a kitchen scene in which eleven visitors crowd the doorway and are sent home one after
 * another. It draws the props, keeps the visitors as a table of heads and clothes, and turns that
 * table into a queue of people. The items with a hint also number eleven, one for each visitor.
 * Some lie in the tray, some are worn by the girl and some need a step before them, such as
 * watering a pot. Each item says which reaction it plays and what is said.
 */
import { Level4015 } from "../../game/subLevelCode4/Level4015";
import {
	cheer,
	eat,
	faint,
	type HeadName,
	type Look,
	phone,
	posing,
	rage,
	shock,
	talk,
	walk,
} from "../kit/figures";
import { grip } from "../kit/handle";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { kitchen } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { barrel, door, shelf, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { shod } from "../scene/landing";
import { motto } from "../scene/motto";
import { person, uneasy } from "../scene/people";
import { inColumns } from "../scene/queue";
import { bubble, twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The jacket is one object with two uses: the look she has while wearing it, and the garment laid
 * out as the item dragged from her. Recolouring it here keeps both alike.
 */
export default level(Level4015, () => {
	/** She wears it over her shirt. */
	const jacket = { clothes: "suit", top: "orange", shoes: "none" } as const;
	// Every visitor holds it, through the look they share below. The small pale oval inside the
	// blue rim is what makes it read as empty.
	const bowl = picture(
		"empty bowl",
		104,
		64,
		() =>
			shape("M6 14H98Q96 62 52 62T6 14z", "#f7f4ee") +
			oval(52, 15, 46, 12, "#5087ff") +
			oval(52, 16, 39, 8, "#dfe9f6"),
	);
	// Spread into each row of the table and into "lai", so skin and bowl are changed in one place.
	// The const assertion keeps the values as literals.
	const zombie = { skin: "green", holds: bowl, holdsIn: "left" } as const;
	/** All hold out a hand for a drop of it. */
	const begs = posing(
		{ handL: [76, 90], handR: [22, 70], lean: 7, head: 4 },
		{ watches: "left", mouth: "talk" },
	);
	// The position in the table gives the name, so the first is ss1 and the last ss11. Adding or
	// removing a row also breaks the match with the title and with the eleven hinted items. The
	// written type keeps each row a pair of head and look, where inference would make it a loose
	// array of both. The first row has the same head and clothes as "lai".
	const ZOMBIES: readonly (readonly [HeadName, Look])[] = [
		["man-bald", { ...zombie, clothes: "suit", top: "grey" }],
		["woman-curly-hair", { ...zombie, clothes: "frock", top: "purple" }],
		["old-man", { ...zombie, clothes: "tunic", top: "brown" }],
		["man-cook", { ...zombie, clothes: "apron", top: "white" }],
		["woman-red-hair", { ...zombie, clothes: "gown", top: "red" }],
		["man-construction-worker", { ...zombie, clothes: "overalls", top: "orange" }],
		["old-woman", { ...zombie, clothes: "tunic", top: "teal" }],
		["man-student", { ...zombie, clothes: "sporty", top: "sky" }],
		["man-beard", { ...zombie, clothes: "shirt", top: "green" }],
		["woman-with-veil", { ...zombie, clothes: "gown", top: "white" }],
		["man-pilot", { ...zombie, clothes: "uniform", top: "navy" }],
	];
	/** Three dark cubes on a stick; one can smell them from here. */
	const tofu = picture(
		{ name: "stinky tofu", held: grip(0, 0.4) },
		110,
		130,
		() =>
			line("M55 40V128", "#d9a066", 7) +
			[36, 64, 92]
				.map((y) => box(33, y, 44, 25, "#5b5148", 6) + box(37, y + 3, 36, 6, "#7d7064", 3))
				.join("") +
			line("M32 28q-9 -9 0 -18M55 26q-9 -10 0 -22M78 28q-9 -9 0 -18", "#8fb53c", 6),
	);
	// Drawn around its own middle, so one drawing can be placed and scaled anywhere. The dark bars
	// come first and the narrower light strips after them, which leaves a dark edge showing.
	const silver = (x: number, y: number, size: number) =>
		at(
			x,
			y,
			box(-9, -40, 18, 80, "#8fa1b3", 5) +
				box(-30, -20, 60, 18, "#8fa1b3", 5) +
				box(-6, -37, 6, 72, "#e9f1f7", 3) +
				box(-27, -17, 54, 6, "#e9f1f7", 3),
			size,
		);
	// The loose cross, as dragged. On the necklace the same drawing is scaled to 0.9 and centred
	// at 94, so its top is at 94 - 36 = 58, just where the cord has its lowest point. Changing
	// either number parts them.
	const cross = picture("cross", 92, 92, () => silver(46, 46, 1));
	const necklace = picture(
		"cross on a cord",
		130,
		150,
		() => line("M30 20Q40 46 65 58Q90 46 100 20", "#fff0c8", 5) + silver(65, 94, 0.9),
	);
	/** Nobody can read what is written on it. */
	const talisman = picture(
		"talisman",
		80,
		120,
		() =>
			box(6, 4, 68, 112, "#f7cf4a", 3) +
			box(11, 9, 58, 102, "#ffe07a", 2) +
			line(
				"M26 22H54M40 14V40M24 34Q40 48 56 34M28 54Q52 48 50 62T30 72Q28 84 54 80M40 84V104M32 98L40 106L48 98",
				"#d8323c",
				5,
			),
	);
	// Built from the leg downwards: the pale fringe covers the leg's end, and the dark hoof starts
	// at 84 and covers the fringe's lower edge at 86. Without that overlap a gap could show.
	const hoof = picture(
		"donkey's hoof",
		90,
		120,
		() =>
			shape("M28 6Q46 0 62 8L58 62Q64 70 66 80H22Q24 68 30 60z", "#5f5854") +
			line("M38 12L40 56", "#857b74", 7) +
			shape("M20 76Q30 68 38 74Q46 66 54 74Q62 68 70 78L66 86H22z", "#d9cdbd") +
			shape("M22 84H66L76 114H12z", "#2f2a2c") +
			line("M30 90L24 108", "#6d6468", 5),
	);
	/** They can be smelt from here, too. */
	const sock = picture(
		"striped sock",
		76,
		96,
		() =>
			shape("M14 34H46V62Q70 64 72 80Q72 92 60 92H26Q12 92 12 76z", "#f3e2b8") +
			line("M14 42H46M14 54H46", "#e0653f", 6) +
			shape("M56 66Q72 68 72 80Q72 92 60 92H52z", "#e0653f") +
			line("M14 26q-8 -8 0 -18M32 24q-8 -9 0 -20M50 26q-8 -8 0 -18", "#8fb53c", 5),
	);
	// Both copies are the single sock she wears, at 0.9. The second is shifted by 48 and 20 and
	// ends near 116 and 106, just inside the picture of 120 by 110.
	const socks = picture("pair of striped socks", 120, 110, () =>
		[at(0, 0, markup(sock), 0.9), at(48, 20, markup(sock), 0.9)].join(""),
	);
	// The same line is drawn at width 18 and then at 12, which leaves a dark outline of 3 on
	// either side. Read as shares of the size from the middle, the grip falls at 27.5 and 82.5, a
	// point on the stick itself.
	const STICK = picture(
		{ name: "wooden stick", held: grip(-0.25, 0.25) },
		110,
		110,
		() =>
			line("M12 98L98 12", "#7a4a2e", 18) +
			line("M12 98L98 12", "#b9773c", 12) +
			line("M16 88L90 14", "#e0a86c", 4) +
			line("M58 52L46 34M74 36L88 44", "#7a4a2e", 9),
	);
	// Wraps the ready-made frame to give it a name and settings of its own. The size is written
	// twice and has to agree.
	const snowy = picture({ name: "window on the snow", window: "dim", tells: "nothing" }, 250, 250, () =>
		markup(windowFrame({ width: 250, height: 250, snow: true })),
	);
	// With null it draws a bare stem, so both pots look the same until they are watered. The plant
	// comes first and the pot after it: icon and stem reach down to 110, the pot starts at 104,
	// and so they seem to grow out of it.
	const potted = (look: IconName | null) =>
		picture(
			`pot with ${look}`,
			120,
			170,
			() =>
				(look ? hang(icon(look, 110), 60, 55) : line("M60 110V60M60 84l-22 -16M60 74l20 -16", "#6fae5a", 9)) +
				shape("M24 104H96L86 168H34z", "#c9704a"),
		);
	// The pale disc is the label for the word added in the scene. Its middle at 152 is 37 below
	// the middle of the 230 high picture, hence the -37 there, as y grows upwards in the scene and
	// downwards in a picture.
	const sauce = picture(
		"a barrel of soy sauce",
		190,
		230,
		() => markup(barrel({ width: 190, height: 230, color: "#5a3a2c" })) + disc(95, 152, 44, "#ffe9c4"),
	);

	/** Where they have waited: up the steps behind the door, in the snow. */
	const stairs = picture("steps behind the door", 300, 330, () =>
		times(4, (i) => {
			// Gives 232, 154, 76 and -2, from the lowest step to the highest. Each is 98 high but
			// just 78 above the last, so it covers the top 20 of the one before and leaves 14 of
			// its snow in view. The lowest ends at 330, the picture's edge. Widths shrink by 12 a
			// step around the same middle, 150.
			const y = 232 - i * 78;
			return (
				box(12 + i * 6, y, 276 - i * 12, 98, ["#7f93ad", "#8b9fb8", "#98abc3", "#a5b8ce"][i] ?? "") +
				box(12 + i * 6, y, 276 - i * 12, 34, "#f6fbff", 12)
			);
		}),
	);

	return {
		row: {
			configId: 4015,
			levelName: "驱赶丧尸",
			title: "十一个丧尸来借酱油！\n想办法请他们回家",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [60, 10], width: 630 },
		...itemScene(Level4015, {
			place: kitchen({ only: [], wall: "#dbe9f0", floor: "#e0aa78" }),
			// The visitors all start from one place and size, and inColumns then sets the queue.
			// The steps are narrowed to 0.84 in width alone, 252 of 300, to fit inside the 290
			// wide door. The barrel and "lai" start hidden. One sock drawing serves both feet,
			// mirrored by a negative width for the left.
			things: (acts) => [
				thing("", snowy).at(-230, 280),
				motto("远亲不如近邻", "wood"),
				thing("men", door({ width: 290, height: 470, open: true })).at(236, 96),
				thing("", stairs).at(252, 26).scaled(0.84, 1),
				inColumns(
					ZOMBIES.map(([head, look], i) =>
						person(`ss${i + 1}`, head, look, {
							...acts(""),
							idle: begs,
							goes: walk({ speed: 1.5 }),
							walks: walk,
						})
							.at(48, -262)
							.scaled(0.94),
					),
					{ at: [150, -206], step: [68, 98], deep: 3, size: 0.64 },
				),
				area("ss", 48, 144, 20, 20),
				thing("tong", sauce)
					.at(60, -170)
					.holding(words("酱", 60, [80, 70], 0x4a2c18).at(0, -37))
					.hidden(),
				person("lai", "man-bald", { ...zombie, clothes: "suit", top: "grey" }, { idle: talk })
					.at(205, -262)
					.scaled(0.84)
					.hidden(),
				area("ssRect", 150, -60, 430, 420),
				thing("shouji", icon("mobile-phone", 84)).at(-45, -345),
				thing("", shelf({ width: 160, height: 410, rows: 2, goods: "none", color: "#dca873" })).at(
					-312,
					-125,
				),
				twoLooks("hua", potted(null), potted("sunflower")).at(190, -288),
				twoLooks("pea", potted(null), potted("herb")).at(-312, -240),
				shod(
					uneasy(
						person(
							"girl",
							"girl",
							{ clothes: "tshirt", top: "yellow", bottom: "navy", shoes: "none" },
							{
								idle: posing(
									{ handL: [74, 190], handR: [78, 186], lean: 9, head: 5 },
									{ looks: "right", face: "fearful" },
								),
								"4015_7": eat({ thing: tofu }),
								"4015_9": rage,
								glad: cheer,
								shocked: shock,
							},
							{
								shizijia: { wears: necklace },
								yifu: jacket,
								wazi: { socks: "#f3e2b8" },
							},
						),
					)
						.at(-200, -300)
						.scaled(1.2),
					thing("sockL", sock).at(0, 30).scaled(-0.8, 0.8),
					thing("sockR", sock).at(0, 30).scaled(0.8),
				),
			],
			tray: { columns: 6, cell: 100 },
			speaker: "ss",
			// Beside them it would lie on her face.
			bubbles: [bubble("ss", 48, 160, { over: true })],
			items: {
				lvti: { look: hoof, hint: "黑蹄子给任意一个丧尸", says: "黑……驴……蹄？回家……卤了……" },
				shizijia: {
					plays: shock,
					look: cross,
					hint: "女孩脖子上的十字架，拖给丧尸",
					says: "十字……架？不，是加号！数学……快跑！",
				},
				fu: { look: talisman, hint: "黄符给丧尸，他们识字", says: "符上……写着……酱油……半价？！" },
				choudoufu: {
					plays: faint({ thing: null }),
					look: tofu,
					onto: "girl",
					hint: "臭豆腐串给女孩吃，她会哈口气",
					says: [["girl", "臭豆腐真香！你说什么？哈——"]],
				},
				gun: { look: STICK, hint: "木棍给丧尸，他爱捡", says: "捡……棍……子……好……玩……" },
				pea2: {
					plays: shock({ thing: null }),
					look: "pea-pod",
					at: [-316, -225],
					onto: "girl",
					hint: "水桶拖到架子前那盆，长出的豆子给女孩吃",
					says: [
						["girl", "噗噗噗噗噗！豆子来啦！"],
						["ss", "哎……哟……浪费……粮食……"],
					],
				},
				"water>hua": {
					plays: shock({ thing: null }),
					look: "bucket",
					hint: "水桶拖到丧尸脚边那盆花",
					says: "花……粉……过敏……阿……嚏！",
				},
				wazi: {
					plays: faint,
					look: socks,
					hint: "女孩脚上的臭袜子，拖给丧尸闻",
					says: "比我……还臭……",
				},
				yifu: {
					look: laidOut(jacket),
					hint: "女孩身上的外套，拖给丧尸穿",
					says: "给我……穿？妈妈……都没……",
				},
				zhizhuw: {
					plays: shock,
					look: "spider",
					hint: "蜘蛛给丧尸，他也怕虫",
					says: "虫……虫子！救……命……啊……",
				},
				shouji: {
					plays: phone,
					by: "up",
					hint: "先把女孩的外套给丧尸，再把地上的手机往上一划",
					says: "妈……好……我……回家……吃饭……",
				},
				girl: { by: "tap", says: [["girl", "我家没有酱油！……一瓶都没有！"]] },
				ssRect: { by: "tap" },
				hua: { by: "tap", says: "这……朵……我们……都……闻过……了……" },
				men: { by: "tap", says: [["girl", "关不上！他们卡着门，雪都吹进来了！"]] },
				"water>pea": {},
			},
			voices: { girl: "girl", ss: "monster", lai: "monster" },
			lines: {
				1: ["ss", "借……一点……酱……油……"],
				16: ["girl", "都走啦！其实我们家……"],
				17: ["girl", "……就是卖酱油的。忘了说！"],
				18: ["lai", "我……都……听见……了……"],
				21: ["ss", "臭……你……先……吃……"],
				22: ["ss", "硬……牙……没……了……你……吃……"],
				23: ["ss", "不……渴……浇……花……去……"],
				25: ["ss", "外面……好冷……你……穿得……真暖……"],
				26: ["ss", "什么……味……谁……没……换……袜……"],
				27: ["ss", "别……推……酱……油……"],
				20: effect("wind", "4015_16"),
			},
		}),
	};
});
