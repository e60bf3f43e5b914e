import { Level1016 } from "../../game/subLevelCode1/findCollectLevels";
import { combined } from "../kit/combined";
import { cheer, handsOn, hop, posing, sleep, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { box, disc, faint, hang, line, oval, picture, shape } from "../kit/shapes";
import { bed, table, wardrobe } from "../kit/things";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { carrying, folk, nearest, onBoard, onStrings, row } from "../scene/crowd";
import { before, later, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1016, () => {
	/** Two pegs hold them on the rod. */
	const pegged = picture(
		"socks on pegs",
		100,
		104,
		() => hang(icon("socks", 96), 50, 56) + box(41, 0, 9, 24, "#c98752", 3) + box(68, 8, 9, 24, "#c98752", 3),
	);

	/** His schoolbag has hung on it since he was a boy, and hides what lies behind. */
	const bicycle = combined(icon("bicycle", 176), [icon("backpack", 84), -4, 20]);

	const collarAndTie = picture(
		"collar and tie",
		110,
		132,
		() =>
			shape("M46 24H64L69 46L74 108L55 126L36 108L41 46z", "#2b2550") +
			line("M41 66L70 54M38 92L72 78", "#ffc83d", 7) +
			shape("M16 2L55 26L38 42L12 16zM94 2L55 26L72 42L98 16z", "#ffffff"),
	);

	/** Whoever snores like that blows one with his nose. */
	const bubble = picture(
		{ name: "bubble at his nose", flies: true },
		100,
		100,
		() =>
			faint(0.72, disc(50, 50, 44, "#9fd8f5")) +
			oval(36, 32, 11, 8, "#ffffff") +
			line("M82 62Q76 80 60 84", "#ffffff", 5),
	);

	return {
		row: {
			configId: 1016,
			levelName: "出门找东西",
			title: "要迟到了！帮他找齐\n出门要带的12样",
			time: 120,
			tipType: "E",
		},
		card: { at: [-40, -30], width: 750 },
		...collectScene({
			place: bedroom({ without: ["bed", "picture"], wall: "#d3e9ee" }),
			icons: "props/1016_",
			// He has put on all of it. Almost.
			afterwards: {
				who: [
					person("wife", "woman-curly-hair", { top: "pink", clothes: "frock" }, { idle: talk() })
						.at(206, -330)
						.scaled(1.05),
					person(
						"husband",
						"man-red-hair",
						{
							clothes: "sporty",
							top: "blue",
							trim: "blue",
							bottom: "red",
							shoes: "black",
							wears: collarAndTie,
							hat: billedCap(),
							holds: icon("briefcase", 120),
						},
						{ idle: cheer({ face: "happy" }) },
					)
						.at(-142, -350)
						.scaled(1.15),
					thing("trousers", icon("jeans", 120)).at(-8, -470),
					animal("dog", "dog", { size: 190 }, { idle: hop() }).at(70, -500),
				],
				lastWord: ["wife", "十二样都齐了！\n你的裤子呢？", "woman"],
			},
			things: [
				onBoard(-350, -60, 420, 92, "framed-picture", "robot"),
				row(
					-366,
					-206,
					205,
					72,
					wanted(8, "工牌", "点衣柜顶上的工牌", "identification-card"),
					"potted-plant",
				),
				onStrings(
					-150,
					-16,
					350,
					70,
					wanted(1, "钥匙", "点衣柜旁边挂着的钥匙", "key", 0, 0, 70, 45),
					wanted(10, "雨伞", "点钥匙旁边挂着的雨伞", "closed-umbrella", 0, 0, 70, -45),
				),
				thing("guizi", wardrobe()).at(-245, -20).scaled(0.9),
				thing("gzk", wardrobe({ open: true }))
					.at(-245, -20)
					.scaled(0.9)
					.hidden(),
				later(wanted(3, "衬衫", "点开衣柜，再点里面的衬衫", "necktie", -322, 30, 84)),
				wanted(2, "袜子", "点窗帘杆上晾着的袜子", pegged, 168, 456, 84),
				thing("bed", bed({ width: 720, height: 300, blanket: "#6f9fe8" })).at(-36, -226),
				[put("teddy-bear", -300, -112, 140), wanted(5, "眼镜", "点小熊脸上的眼镜", "glasses", -300, -76, 72)],
				// He sleeps on, below a clock that rings.
				carrying(
					folk(
						"man-red-hair",
						-104,
						-350,
						{ clothes: "tunic", top: "yellow", pose: "sits", knees: "right" },
						posing(
							{ handL: [40, 24], handR: [104, 78], lean: 3, head: 9 },
							{ face: "asleep", carries: true },
						),
						sleep(),
					).scaled(1.36),
					{ head: put("alarm-clock", -20, -20, 140) },
				),
				thing("bubble", bubble).at(-112, 20),
				carrying(
					folk(
						"woman-curly-hair",
						212,
						-380,
						{ top: "pink", clothes: "frock" },
						handsOn(
							posing(
								{ handL: [150, 128], handR: [110, 222], lean: -4, head: 6 },
								{ face: "angry", watches: "left", carries: true },
							),
							{ left: [44, -98] },
						),
					).scaled(1.24),
					{
						right: wanted(6, "手表", "点太太手里的手表", "watch", -46, 276, 84, 68),
						head: wanted(7, "帽子", "点太太头上的帽子", "billed-cap", -50, -46, 140),
					},
				),
				thing("stool", table({ width: 150, height: 74 })).at(-296, -330),
				wanted(9, "手机", "点披萨旁边的手机", flat(icon("mobile-phone", 100), 70), -270, -278, 92),
				before(put(flat(icon("pizza", 130)), -316, -280, 118)),
				[put("dog", 316, -300, 150), wanted(11, "皮鞋", "点狗狗叼着的皮鞋", "mans-shoe", 250, -298, 84, 12)],
				later(wanted(12, "钱包", "自行车往右推，点后面的钱包", "purse", -154, -346, 62)),
				thing("zxc", bicycle).at(-154, -316),
				wanted(4, "公文包", "点床边地上的公文包", "briefcase", 82, -318, 96),
				nearest("guitar", "potted-plant"),
			],
		}),
	};
});
