import { Level4167 } from "../../game/subLevelCode4/Level4167";
import { byHandle } from "../kit/byHandle";
import { breathe, cheer, comeIn, eat, posing, rage, runOff, shock, sulk, sweat, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { shop } from "../kit/places";
import { at, box, disc, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { counter, door, mirror, signboard } from "../kit/things";
import { level } from "../level";
import { person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { tell } from "../scene/steps";
import { higher, nearer } from "../scene/tall";
import { type Thing, thing } from "../scene/thing";
import { accepts, draggable } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4167, () => {
	const looking = mirror({ width: 130, height: 230, round: true });
	/** The golden ring that tightens when his master prays. */
	const tightRing = () =>
		line("M50 66Q120 96 190 66", "#c98a1c", 22) + line("M50 64Q120 92 190 64", "#f5b730", 14);
	/** Its nine teeth are whole, but its shaft has snapped. */
	const brokenRake = picture(
		"broken rake",
		260,
		370,
		() =>
			line("M130 50V172", "#7d4c2a", 20) +
			line("M127 52V170", "#b0743f", 11) +
			shape("M120 166L122 190L127 176L132 198L137 174L141 186L140 166z", "#f0c890") +
			// The rest dangles below his fist.
			at(
				130,
				192,
				line("M0 6V92", "#7d4c2a", 20) +
					line("M-3 8V92", "#b0743f", 11) +
					shape("M-10 10L-12 -10L-4 2L1 -14L6 2L12 -8L10 10z", "#f0c890") +
					times(9, (i) => shape(`M${-87 + i * 20} 112l4 62h5l4 -62z`, i % 2 ? "#f5d060" : "#e0a92f")) +
					box(-96, 88, 192, 32, "#a8711a", 9) +
					box(-96, 88, 192, 16, "#f7d05c", 7),
				1,
				-36,
			),
	);
	/** Rolled out for the opening. */
	const redCarpet = picture(
		"red carpet",
		620,
		290,
		() =>
			shape("M150 0H470L620 290H0z", "#c23b3b") +
			shape("M166 0H184L46 290H22zM436 0H454L598 290H574z", "#f2c64f") +
			// Between the stripes, which come nearer to each other the farther they are away.
			times(26, (i) => {
				const y = 20 + ((i * 61) % 250);
				const across = ((i * 97) % 480) / 480 - 0.48;
				return disc(310 + across * (230 + y), y, 5 + (i % 3) * 2, i % 2 ? "#ff8a7a" : "#f7d774");
			}),
	);
	const wayOut = (where: string, x: number) => [
		thing("", door({ width: 190, height: 400, color: "#b5563c" })).at(x, 60),
		thing("", signboard({ style: "plaque", width: 170, height: 84 }))
			.at(x, 312)
			.holding(words(where, 46, [150, 66], 0xffe9a8)),
	];
	/** Pilgrims come from the right, and go on to the west. */
	const pilgrim = (one: Thing) => one.at(160, -350).scaled(1.3).hidden();
	const ways = {
		come: comeIn({ length: 1.2 }),
		go: runOff({ length: 1, side: "left", face: "happy" }),
		flees: runOff({ length: 1, face: "crying" }),
		thanks: cheer({ thing: null }),
	};

	return {
		row: {
			configId: 4167,
			levelName: "拯救西游",
			title: "取经路上开了家小卖部！\n八戒他们，各缺一样东西",
			time: 240,
			tipType: "E",
		},
		card: { at: [-40, 30], width: 670 },
		...selectScene(Level4167, {
			place: shop({ only: ["shelves"], width: 1250 }),
			things: (acts) => [
				higher(
					thing("", signboard({ style: "wall", width: 300, height: 84 }))
						.at(0, 458)
						.holding(words("取经路小卖部", 46, [270, 66], 0x4a2c18)),
					90,
				),
				[-205, 205].map((x) => thing("", icon("red-paper-lantern", 110)).at(x, 430)),
				// From the east to the west, through her shop.
				wayOut("西天", -520),
				wayOut("东土", 520),
				thing("", redCarpet).at(96, -400),
				thing("mirror", looking).at(285, 20).hidden(),
				nearer(
					person(
						"boss",
						"woman-curly-hair",
						{ clothes: "apron", top: "green", trim: "yellow" },
						{
							idle: posing(
								{ handL: [60, 60], handR: [34, 92], lean: -4, head: -5 },
								{ looks: "right", mouth: "grin" },
							),
							"is shocked": breathe({ face: "shocked" }),
						},
					)
						.at(-238, -280)
						.scaled(1.2),
					1.12,
				),
				thing("counter", counter({ width: 290, height: 200 })).at(-245, -200),
				thing("", icon("bouquet", 110)).at(-325, -52),
				pilgrim(
					nearer(
						person(
							"ba_jie",
							"man-bald",
							{
								clothes: "robe",
								top: "navy",
								trim: "gold",
								build: "fat",
								animal: "pig-face",
								holds: byHandle(brokenRake, 0, -0.16),
								holdsIn: "left",
							},
							{
								...ways,
								idle: posing(
									{ handL: [126, 138], handR: [46, 172], lean: 5, head: 6 },
									{ face: "worried", watches: "left" },
								),
								...acts("ba_jie"),
							},
						),
						1.02,
					),
				),
				pilgrim(
					person(
						"sun_wu_kong",
						"man-bald",
						{
							clothes: "robe",
							top: "yellow",
							trim: "red",
							animal: "monkey-face",
							hat: overHead(picture("tight ring", 240, 240, tightRing)),
						},
						{ ...ways, idle: breathe({ face: "desperate" }), ...acts("sun_wu_kong") },
					),
				),
				pilgrim(
					person(
						"sha_wu_jing",
						"man-beard",
						{
							clothes: "robe",
							top: "brown",
							bottom: "navy",
							hair: "red",
							skin: "tan",
							wears: icon("prayer-beads", 120),
						},
						{ ...ways, ...acts("sha_wu_jing") },
					),
				),
				pilgrim(
					person(
						"tang_seng",
						"man-bald",
						{ clothes: "robe", top: "red", trim: "gold", bottom: "yellow" },
						{ ...ways, ...acts("tang_seng") },
					),
				),
				pilgrim(
					nearer(
						person(
							"hong_hai_er",
							"boy",
							{ build: "small", clothes: "sporty", top: "red", hat: icon("fire", 90) },
							{ ...ways, ...acts("hong_hai_er") },
						),
						1.2,
					),
				),
				accepts(
					pilgrim(
						person(
							"chang_e",
							"woman",
							{ clothes: "gown", top: "white", bottom: "sky", trim: "gold", hat: icon("crescent-moon", 90) },
							{
								...ways,
								...acts("chang_e"),
								admires: posing(
									{ handR: [70, 84], handL: [60, 44], head: -6 },
									{
										face: "loving",
										watches: "right",
										thing: byHandle(mirror({ width: 68, height: 112, round: true }), 0, 0.45),
									},
								),
							},
						),
					),
					"jing_zi",
					[tell(Level4167, "TriggerCall")],
					{ onlyOnce: false },
				),
				draggable(thing("jing_zi", looking).at(285, 20).hidden(), "jing_zi", {
					drag: { isSuccessHide: true },
				}),
			],
			questions: [
				{
					asks: "老板！俺的九齿钉耙断了！妖怪来了！",
					hint: "选梳子，也有一排齿",
					choices: [
						{ look: "toothbrush", says: "妖怪笑我，还让我给它刷牙！" },
						{ look: "fork-and-knife", plays: eat, says: "有叉子？那先吃饭！妖怪等等！" },
						{ look: "hair-pick", says: "八齿，也够了！妖怪，站好，我给你梳头！" },
					],
				},
				{
					asks: "师父一念咒，俺就头疼！怎么让他住嘴？",
					hint: "选那串团子，粘牙",
					choices: [
						{ look: "rescue-workers-helmet", plays: rage(), says: "箍上加箍！更紧了！" },
						{ look: "pill", plays: sulk, says: "药刚咽下去，他又念上了！哎哟！" },
						{ look: "dango", says: "给师父吃糯米团！粘住嘴，念不了！" },
					],
				},
				{
					asks: "这副担子，我挑了十四年……",
					hint: "选行李箱，带轮子的",
					choices: [
						{ look: "flexed-biceps-light", plays: sweat, says: "练完，大师兄把他的也给我了。" },
						{ look: "luggage", says: "有轮子？！这十四年，我挑了个啥？！" },
						{ look: "snail", plays: think, says: "它也背着房子……我俩哭了一夜。" },
					],
				},
				{
					asks: "白马不走了。它说，除非不用抬腿。",
					hint: "选滑板，给白马",
					choices: [
						{ look: "carrot", plays: sulk, says: "它吃饱了，躺下了。" },
						{ look: "hot-pepper", plays: shock, says: "它跑了！可是……往东跑的！" },
						{
							look: "skateboard",
							says: [
								["tang_seng", "马踩滑板，一日千里！"],
								["boss", "圣僧，您还没坐上去呢！"],
							],
						},
					],
				},
				{
					asks: "我一张嘴就喷火。这火，能给大家做点啥？",
					hint: "选玉米，放火上",
					choices: [
						{ look: "fire-extinguisher", plays: sulk, says: "咳咳！火没喷成，眼泪喷出来了！" },
						{ look: "hot-pepper", plays: rage(), says: "火更大了！学校放假了！" },
						{ look: "ear-of-corn", says: "烤玉米！大家都来排队了！" },
					],
				},
				{
					asks: "就我看不见月亮！梯子、月饼、望远镜，都没用！",
					caption: "梯子、月饼、望远镜都没用！谁又圆又白？",
					hint: "右边墙上的镜子，拖给穿白衣的姑娘",
					choices: [
						{ look: "ladder", says: "下来容易，回不去了！" },
						{ look: "moon-cake", plays: eat, says: "吃了八个。现在我比月亮还圆……" },
						{ look: "telescope", plays: shock, says: "看见了！地球上有人在拍我！" },
					],
				},
			],
			voices: {
				boss: "woman",
				ba_jie: "man",
				sun_wu_kong: "boy",
				sha_wu_jing: "man",
				tang_seng: "man",
				hong_hai_er: "boy",
				chang_e: "girl",
			},
			lines: {
				1: ["boss", "取经路上第一家小卖部，开张啦！"],
				27: ["chang_e", "好圆！好白！……咦，这是我的脸。"],
				28: ["boss", "六位客官，全挂账。佛祖说他结！"],
				29: effect("firecrackers", "4167_opens"),
				30: effect("magic", "4167_mirror"),
			},
		}),
	};
});
