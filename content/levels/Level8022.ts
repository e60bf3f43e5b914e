/*
 * Builds the data for a level in which a mother asks about supper and her daughter has to find
 * answers that don't anger her. The drawings come first, then replyScene receives the kitchen, the
 * two people, the rounds and the lines. Nothing is dragged here: the fridge is the one thing in
 * uses, and it is to be tapped in the seventh round. The poses carry the jokes of the rounds, such
 * as the old cabbage, the burnt kettle and the notebook, while the shadow behind the mother is a
 * thing of its own.
 */
import { Level8022 } from "../../game/subLevelCode8/Level8022";
import {
	appear,
	breathe,
	cheer,
	eat,
	laugh,
	nod,
	point,
	posing,
	rage,
	shiver,
	shock,
	talk,
} from "../kit/figures";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { kitchen } from "../kit/places";
import { plate } from "../kit/plate";
import { at, disc, faint, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { fridge } from "../kit/things";
import { level } from "../level";
import { motto } from "../scene/motto";
import { moods, moving, person, uneasy } from "../scene/people";
import { listening } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

/**
 * The full fridge is drawn at 200 by 330 like the closed one, so that one can take the other's
 * place without a jump. Its six dumplings stand at x 28 and 88 in rows at 60, 130 and 200. In the
 * shadow, evenodd turns the eyes and the grin into holes, because they lie inside the outline. The
 * claw overlaps the shoulder and is a path of its own for that reason: joined to the first one,
 * the overlap would become a hole as well.
 */
export default level(Level8022, () => {
	// The last two digits of each colour are its opacity: 90 in hex is 144 of 255, a little over
	// half, so the face still shows through the smudges. It is worn as a hat, and only in the look
	// named fried.
	const soot = overHead(
		picture(
			"soot",
			170,
			170,
			() =>
				disc(40, 122, 17, "#3a334090") +
				disc(128, 116, 20, "#3a334090") +
				disc(92, 150, 14, "#3a334090") +
				disc(70, 84, 12, "#3a334090"),
		),
	);
	// Two zigzags of seven corners each, the pale one painted second and kept inside the yellow
	// one, which remains as a rim. Move a corner in both, or the pale core will break through the
	// edge.
	const bolt = picture(
		"bolt",
		240,
		620,
		() =>
			shape("M130 0L20 330H110L60 620L226 250H130L200 0z", "#ffd24a") +
			shape("M140 20L48 314H130L92 520L200 270H112L180 20z", "#fff3b0"),
	);
	/** Nothing but water was in it. */
	const burntKettle = picture(
		{ name: "burnt kettle", held: hung(0.28) },
		150,
		170,
		() =>
			line("M52 34Q38 20 52 6M84 30Q70 16 86 2", "#8f8a94", 8) +
			line("M40 84Q44 44 76 44Q108 44 112 84", "#5d3a28", 10) +
			shape("M116 108L146 82L134 74L104 92z", "#3a3340") +
			shape("M24 152Q18 80 76 80Q132 80 126 152Q76 168 24 152z", "#2f2a36") +
			shape("M36 136Q32 100 58 92Q44 112 50 138z", "#57505f") +
			oval(76, 82, 30, 8, "#57505f") +
			disc(76, 72, 8, "#5d3a28"),
	);
	/** It has been fried more than once. */
	const leftovers = plate(
		picture("fried cabbage", 110, 66, () =>
			times(9, (i) => {
				// The table holds one place for each of the nine leaves, four at the bottom, then
				// three, then two. The low ones come first so that the upper ones are painted over
				// them and the heap looks piled. The count and the table have to agree: a tenth
				// leaf without a row would look up undefined, and taking it apart would throw.
				const [x, y] = [
					[14, 34],
					[40, 38],
					[66, 36],
					[88, 34],
					[26, 22],
					[52, 20],
					[76, 20],
					[40, 8],
					[60, 6],
				][i];
				// Everything is measured from x and y, so a leaf is moved by its row in the table
				// alone. The first, at 14 34, has its lower corners at 0 48 and 28 50. Colours go
				// round by i % 3, so the fourth leaf has the first colour again. The vein is
				// joined to its own leaf and not added at the end, so the next leaf can cover it.
				return (
					shape(
						`M${x - 14} ${y + 14}Q${x - 18} ${y - 4} ${x} ${y - 4}Q${x + 18} ${y - 2} ${x + 14} ${y + 16}Q${x} ${y + 24} ${x - 14} ${y + 14}z`,
						["#a9b86a", "#c3c983", "#8f9c50"][i % 3],
					) + line(`M${x - 8} ${y + 12}Q${x} ${y + 2} ${x + 8} ${y + 4}`, "#e9e6bd", 5)
				);
			}),
		),
	);
	/** What has been in there all the time. */
	const full = picture(
		"full fridge",
		200,
		330,
		() =>
			markup(fridge({ width: 200, height: 330, open: true })) +
			[60, 130, 200].map((y) => times(2, (i) => at(28 + i * 60, y, markup(icon("dumpling", 58))))).join(""),
	);

	/** It is raised over whoever gives the wrong answer. */
	const CLAW =
		"M510 560Q660 520 656 380L696 330L704 268L670 312L660 242L636 308L606 250L610 322L572 300L600 380Q596 440 470 450z";
	/** Whoever has lived here longer sees what such a question is: her own outline, but for its horns, its claws and its grin. */
	const trueShadow = picture("shadow of a mother", 720, 840, () =>
		faint(
			0.62,
			`<path fill-rule="evenodd" fill="#5a2a4c" d="M228 176Q154 140 166 24Q204 92 282 106Q318 92 360 92T438 106Q516 92 554 24Q566 140 492 176Q514 222 514 284C514 340 528 366 506 392Q462 414 412 400V440Q520 460 530 570L552 748L124 840H8L168 748L190 570Q200 460 308 440V400Q258 414 214 392C192 366 206 340 206 284Q206 222 228 176zM262 214L338 256Q302 286 268 254zM458 214L382 256Q418 286 452 254zM268 304L302 322L324 310L348 328L372 328L396 310L418 322L452 304Q430 374 360 374T268 304z"/>` +
				shape(CLAW, "#5a2a4c"),
		),
	);

	/** As sweet as can be, with a spoon. */
	const ASKS = { handL: [56, 62], handR: [80, 138], lean: 2, head: -6, swing: -40 } as const;

	// The last two rounds work as a pair. The seventh offers one reply and a hint to tap the
	// fridge; the eighth has no question, just the reply about dumplings, and its hint is null.
	// The hint quotes that reply word for word, so change both together. The group takes the size
	// 200 by 330 from the two fridges it holds, of which the open one starts hidden. The mother's
	// idle and say share ASKS, her face and the spoon, so only her talking sets them apart.
	return {
		row: {
			configId: 8022,
			levelName: "晚饭吃什么",
			title: "妈妈问晚上吃什么\n千万别说“随便”！",
			time: 0,
			tipType: "E",
		},
		...replyScene(Level8022, {
			place: kitchen({ only: ["counter"], plain: true, seed: 3 }),
			things: [
				motto("禁止随便", "red", -60),
				higher(thing("shadow", trueShadow).at(66, 165).scaled(0.9), 60),
				group("Click", thing("closed", fridge({ width: 200, height: 330 })), thing("opened", full).hidden())
					.size(200, 330)
					.at(276, -8),
				nearer(
					person(
						"ma_ma",
						"woman",
						{ clothes: "apron", top: "purple" },
						{
							idle: posing(ASKS, { face: "friendly", looks: "right", thing: icon("spoon", 130) }),
							say: posing(ASKS, { face: "friendly", looks: "right", thing: icon("spoon", 130), talks: true }),
							...listening,
							idle2: rage,
							idle3: laugh({ length: 1.4 }),
							idle4: nod,
							gloats: laugh({ thing: icon("leafy-green", 130) }),
							cabbage: talk({ thing: leftovers, length: 3 }),
						},
						moods("angry"),
					)
						.at(-246, -215)
						.scaled(1.26),
					1.1,
				),
				nearer(
					uneasy(
						person(
							"nv_er",
							"girl",
							{ clothes: "tunic", top: "gold" },
							{
								idle: breathe,
								say: talk,
								hungry: eat({ thing: icon("rice-cracker", 80), length: 2.4 }),
								pot: talk({ thing: burntKettle, length: 2.6 }),
								broom: talk({ thing: icon("broom", 150), length: 2.6 }),
								homework: talk({ thing: icon("notebook", 110), length: 2.6 }),
								points: point({ length: 0.8 }),
								cheers: cheer,
								shocked: shock,
								dazed: shiver({ face: "dazed" }),
							},
							{ fried: { head: "person-curly-hair", top: "#5a5560", hat: soot } },
						),
					)
						.at(124, -215)
						.scaled(1.1),
					1.12,
				),
				moving("shan_dian", bolt, { idle: appear({ length: 0.6 }) })
					.at(104, 20)
					.hidden(),
			],
			uses: { Click: {} },
			voices: { ma_ma: "woman", nv_er: "girl" },
			asks: "ma_ma",
			replies: "nv_er",
			rounds: [
				{
					ask: "晚上想吃什么？",
					replies: [
						["随便", "随便。"],
						["您做的都好吃", "您做的都好吃！连锅巴都好吃！"],
						["叫外卖吧", "叫外卖吧，外卖好吃。"],
					],
					smile: "百搭答案",
				},
				{
					ask: "昨天剩的白菜，还吃吗？",
					replies: [
						["吃，越放越香", "吃！您炒的白菜，越放越香！"],
						["它都三岁了", "从前天剩到今天，它都三岁了。"],
						["给楼下的兔子", "给楼下兔子吧……兔子也搬家了。"],
					],
					smile: "再放要开花了",
				},
				{
					ask: "你看，我是不是胖了？",
					replies: [
						["肚子先进门", "没有！就是肚子比您先进门。"],
						["跟去年一样胖", "没胖！跟去年一样胖。"],
						["是裤子瘦了", "您没胖，是裤子瘦了！"],
					],
					smile: "裤子认了",
				},
				{
					ask: "我跟你爸，谁做饭好吃？",
					replies: [
						["爸爸连水都煮糊", "您！爸爸连水都能煮糊。"],
						["外婆", "外婆！……您把锅铲放下。"],
						["楼下饭馆", "楼下饭馆！爸爸也这么说。"],
					],
					smile: "锅已经换了",
				},
				{
					ask: "你的房间怎么像被炸过？",
					replies: [
						["我马上收拾", "我马上收拾！等我先找到地板。"],
						["还没炸完", "还没炸完，明天再炸一半。"],
						["小偷也这么说", "小偷进来看了一眼，以为来晚了。"],
					],
					smile: "先说再说",
				},
				{
					ask: "那作业写完了吗？",
					replies: [
						["什么作业？", "什么作业？我们还有作业？"],
						["名字写完了", "写完了！……名字。"],
						["写完了，您检查", "写完了！错的，我也写得特别工整！"],
					],
					smile: "名字也算写",
				},
				{
					ask: "好！那你说，晚上到底吃什么？",
					replies: ["……随便？"],
					hint: "点一下冰箱，再选“吃饺子！”",
				},
				{ replies: ["吃饺子！"], hint: null },
			],
			lines: {
				28: ["ma_ma", "好！就吃饺子！"],
				29: ["ma_ma", "白菜馅的。"],
				30: ["ma_ma", "你！再！说！一！遍！"],
				1001: effect("thunder", "8022_thunder"),
			},
		}),
	};
});
